import type { ScreenProps } from '@/shell/navigation';

import { LeadResult } from './LeadResult';

export const LeadResultView = ({ route }: ScreenProps<'LeadResultView'>) => <LeadResult {...route.params} />;
