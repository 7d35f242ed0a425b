import { FlowStack, loadedScreen } from '@/shell/navigation';

import { ManageSharedNumberView } from './ManageSharedNumberView';
import { SelectSharingMsisdnView } from './SelectSharingMsisdnView';
import { ShareDataScopeView } from './ShareDataScopeView';
import { ShareInformationView } from './ShareInformationView';
import { ShareNumberForView } from './ShareNumberForView';
import { ShareOtpView } from './ShareOtpView';
import { ShareResultView } from './ShareResultView';
import { WriteNumberView } from './WriteNumberView';
import { sharingFlow } from './useSharingDataActor';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SharingGroup: undefined;
    ShareInformationView: undefined;
    SelectSharingMsisdnView: undefined;
    ShareNumberForView: undefined;
    WriteNumberView: undefined;
    ShareDataScopeView: undefined;
    ShareOtpView: undefined;
    ShareResultView: undefined;
    ManageSharedNumberView: undefined;
  }
}

const screens = [
  loadedScreen('ShareInformationView', ShareInformationView),
  loadedScreen('SelectSharingMsisdnView', SelectSharingMsisdnView),
  loadedScreen('ShareNumberForView', ShareNumberForView),
  loadedScreen('WriteNumberView', WriteNumberView),
  loadedScreen('ShareDataScopeView', ShareDataScopeView),
  loadedScreen('ShareOtpView', ShareOtpView),
  loadedScreen('ShareResultView', ShareResultView),
  loadedScreen('ManageSharedNumberView', ManageSharedNumberView),
];

export const SharingGroup = () => <FlowStack flow={sharingFlow} screens={screens} />;
