import { FlowStack, loadedScreen } from '@/shell/navigation';

import { DiscountsListView } from './DiscountsListView';
import { DiscountsView } from './DiscountsView';
import { discountsFlow } from './useDiscountActor';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ManageDiscountsGroup: undefined;
    DiscountsView: undefined;
    DiscountsListView: undefined;
  }
}

const screens = [
  loadedScreen('DiscountsView', DiscountsView),
  loadedScreen('DiscountsListView', DiscountsListView),
];

export const ManageDiscountsGroup = () => <FlowStack flow={discountsFlow} screens={screens} />;
