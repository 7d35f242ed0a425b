import { FlowStack, loadedScreen } from '@/shell/navigation';

import { ManageSharedNumberView } from './screens/ManageSharedNumberView';
import { SelectSharingMsisdnView } from './screens/SelectSharingMsisdnView';
import { ShareDataScopeView } from './screens/ShareDataScopeView';
import { ShareInformationView } from './screens/ShareInformationView';
import { ShareNumberForView } from './screens/ShareNumberForView';
import { ShareOtpView } from './screens/ShareOtpView';
import { ShareResultView } from './screens/ShareResultView';
import { WriteNumberView } from './screens/WriteNumberView';
import { sharingFlow } from './useSharingDataActor';

const screens = [
  loadedScreen('ShareInformationView', ShareInformationView, { titleKey: 'ViewTitles:ShareInformationView' }),
  loadedScreen('SelectSharingMsisdnView', SelectSharingMsisdnView, {
    titleKey: 'ViewTitles:SelectSharingMsisdnView',
  }),
  loadedScreen('ShareNumberForView', ShareNumberForView, { titleKey: 'ViewTitles:ShareNumberForView' }),
  loadedScreen('WriteNumberView', WriteNumberView, { titleKey: 'ViewTitles:WriteNumberView' }),
  loadedScreen('ShareDataScopeView', ShareDataScopeView, { titleKey: 'ViewTitles:ShareDataScopeView' }),
  loadedScreen('ShareOtpView', ShareOtpView, { titleKey: 'ViewTitles:ShareOtpView' }),
  loadedScreen('ShareResultView', ShareResultView, { titleKey: 'ViewTitles:ShareResultView' }),
  loadedScreen('ManageSharedNumberView', ManageSharedNumberView, {
    titleKey: 'ViewTitles:ManageSharedNumberView',
  }),
];

export const SharingGroup = () => <FlowStack flow={sharingFlow} screens={screens} />;
