/*
 * Ties the states of the manage numbers flow to screens and titles. FlowStack gets the flow and
 * this table, and the views read the chosen connection from the flow instead of from route params.
 */
import { FlowStack, loadedScreen, type ScreenProps, type StateScreens } from '@/shell/navigation';

import { ConnectionView } from './ConnectionView';
import { ManageNumbersView } from './ManageNumbersView';
import { ManageResultView } from './ManageResultView';
import { manageNumbersFlow } from './useManageNumbersDataActor';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ManageNumbersGroup: { source: 'SharingFlow' } | undefined;
    ManageNumbersView: undefined;
    ManageNumberView: undefined;
    SharedNumberView: undefined;
    ManageNumberResult: undefined;
    SharedNumberResult: undefined;
    ManageSharedNumberCancelResult: undefined;
  }
}

/**
 * A result keeps the title of the view that led to it, except for a declined invitation, which
 * goes under the title of the list.
 */
const titles = {
  list: { titleKey: 'ViewTitles:ManageNumbersView' },
  managed: { titleKey: 'ViewTitles:ManageNumberView' },
  shared: { titleKey: 'ViewTitles:SharedNumberView' },
} as const;

/**
 * The keys are the state names of the machine. ConnectionView and ManageResultView serve several
 * states and tell them apart by the flow's context or state. ExitProcess ends the flow and has no
 * screen.
 */
const screens: StateScreens<typeof manageNumbersFlow> = {
  ManageNumbersView: loadedScreen('ManageNumbersView', ManageNumbersView, titles.list),
  ManageNumberView: loadedScreen('ManageNumberView', ConnectionView, titles.managed),
  SharedNumberView: loadedScreen('SharedNumberView', ConnectionView, titles.shared),
  ManageNumberResult: loadedScreen('ManageNumberResult', ManageResultView, titles.managed),
  SharedNumberResult: loadedScreen('SharedNumberResult', ManageResultView, titles.shared),
  ManageSharedNumberCancelResult: loadedScreen(
    'ManageSharedNumberCancelResult',
    ManageResultView,
    titles.list,
  ),
  ExitProcess: undefined,
};

/**
 * With params the flow starts with ComeFromSharing, after which BACK on a result leads to the list
 * instead of out. The value of source is not read, just whether there are params.
 */
export const ManageNumbersGroup = ({ route: { params } }: ScreenProps<'ManageNumbersGroup'>) => (
  <FlowStack flow={manageNumbersFlow} first={params && 'ComeFromSharing'} screens={screens} />
);
