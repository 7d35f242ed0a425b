import { FlowStack, screen, type ScreenProps } from '@/shell/navigation';

import { ConnectionView } from './screens/ConnectionView';
import { ManageNumbersView } from './screens/ManageNumbersView';
import { ManageResultView } from './screens/ManageResultView';
import { useManageNumbersDataActor } from './useManageNumbersDataActor';

const titles = {
  list: { titleKey: 'ViewTitles:ManageNumbersView' },
  managed: { titleKey: 'ViewTitles:ManageNumberView' },
  shared: { titleKey: 'ViewTitles:SharedNumberView' },
};

const screens = [
  screen('ManageNumbersView', ManageNumbersView, titles.list),
  screen('ManageNumberView', ConnectionView, titles.managed),
  screen('SharedNumberView', ConnectionView, titles.shared),
  screen('ManageNumberResult', ManageResultView, titles.managed),
  screen('SharedNumberResult', ManageResultView, titles.shared),
  screen('ManageSharedNumberCancelResult', ManageResultView, titles.list),
];

export function ManageNumbersGroup({ route }: ScreenProps<'ManageNumbersGroup'>) {
  const [{ can }, send] = useManageNumbersDataActor();
  // Whoever was about to share a number first sees what has changed.
  const toList = route.params?.source === 'SharingFlow' && can('Next') ? () => send('Next') : undefined;
  return <FlowStack service="manageNumbersDataService" screens={screens} onBack={toList} />;
}
