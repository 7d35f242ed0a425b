import { FlowStack, loadedScreen, type ScreenProps } from '@/shell/navigation';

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

const titles = {
  list: { titleKey: 'ViewTitles:ManageNumbersView' },
  managed: { titleKey: 'ViewTitles:ManageNumberView' },
  shared: { titleKey: 'ViewTitles:SharedNumberView' },
} as const;

const screens = [
  loadedScreen('ManageNumbersView', ManageNumbersView, titles.list),
  loadedScreen('ManageNumberView', ConnectionView, titles.managed),
  loadedScreen('SharedNumberView', ConnectionView, titles.shared),
  loadedScreen('ManageNumberResult', ManageResultView, titles.managed),
  loadedScreen('SharedNumberResult', ManageResultView, titles.shared),
  loadedScreen('ManageSharedNumberCancelResult', ManageResultView, titles.list),
];

export const ManageNumbersGroup = ({ route: { params } }: ScreenProps<'ManageNumbersGroup'>) => (
  <FlowStack flow={manageNumbersFlow} first={params && 'ComeFromSharing'} screens={screens} />
);
