import { FlowStack, loadedScreen } from '@/shell/navigation';

import { DiscountsListView } from './screens/DiscountsListView';
import { DiscountsView } from './screens/DiscountsView';
import { discountsFlow } from './useDiscounts';

const screens = [
  loadedScreen('DiscountsView', DiscountsView, { titleKey: 'ViewTitles:DiscountsView' }),
  loadedScreen('DiscountsListView', DiscountsListView, { titleKey: 'ViewTitles:DiscountsListView' }),
];

export const ManageDiscountsGroup = () => <FlowStack flow={discountsFlow} screens={screens} />;
