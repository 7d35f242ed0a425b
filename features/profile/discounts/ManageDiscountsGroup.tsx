import { FlowStack, screen } from '@/shell/navigation';

import { DiscountsListView } from './screens/DiscountsListView';
import { DiscountsView } from './screens/DiscountsView';

const screens = [
  screen('DiscountsView', DiscountsView, { titleKey: 'ViewTitles:DiscountsView' }),
  screen('DiscountsListView', DiscountsListView, { titleKey: 'ViewTitles:DiscountsListView' }),
];

export const ManageDiscountsGroup = () => <FlowStack service="discountsService" screens={screens} />;
