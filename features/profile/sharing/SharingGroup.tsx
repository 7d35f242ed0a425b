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
