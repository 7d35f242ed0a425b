/*
 * Ties each state of the discounts flow to its screen and hands both to the stack that shows them.
 */
import { FlowStack, loadedScreen, type StateScreens } from '@/shell/navigation';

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

/**
 * The keys are the state names of the machine and must change with them. ExitProcess is final and
 * has no screen.
 */
const screens: StateScreens<typeof discountsFlow> = {
  DiscountsView: loadedScreen('DiscountsView', DiscountsView),
  DiscountsListView: loadedScreen('DiscountsListView', DiscountsListView),
  ExitProcess: undefined,
};

export const ManageDiscountsGroup = () => <FlowStack flow={discountsFlow} screens={screens} />;
