/*
 * Binds the sharing machine to one flow that callers share.
 */
import { createFlow, useFlow } from '@/shell/machines';

import { sharingMachine } from './sharingMachine';

export const sharingFlow = createFlow(sharingMachine);
export const useSharingDataActor = () => useFlow(sharingFlow);
