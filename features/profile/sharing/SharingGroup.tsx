/*
 * Ties the states of the sharing flow to their screens and exports them as one stack. The screens
 * don't navigate among themselves: they send events to the flow, and the state it reaches decides
 * which screen is shown. What they pass on, such as the number and the recipient, travels in the
 * flow's context.
 */
import { FlowStack, loadedScreen, type StateScreens } from '@/shell/navigation';

import { ManageSharedNumberView } from './ManageSharedNumberView';
import { SelectSharingMsisdnView } from './SelectSharingMsisdnView';
import { ShareDataScopeView } from './ShareDataScopeView';
import { ShareInformationView } from './ShareInformationView';
import { ShareNumberForView } from './ShareNumberForView';
import { ShareOtpView } from './ShareOtpView';
import { ShareResultView } from './ShareResultView';
import { WriteNumberView } from './WriteNumberView';
import { sharingFlow } from './useSharingDataActor';

/**
 * Merges these routes into the app's AppRoutes, so that their names are type-checked elsewhere.
 * The value undefined means that a route takes no parameters.
 */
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

/**
 * The keys are state names of the flow, so a renamed state has to be renamed here as well.
 * ExitProcess has no screen of its own, which undefined says explicitly.
 */
const screens: StateScreens<typeof sharingFlow> = {
  ShareInformationView: loadedScreen('ShareInformationView', ShareInformationView),
  SelectSharingMsisdnView: loadedScreen('SelectSharingMsisdnView', SelectSharingMsisdnView),
  ShareNumberForView: loadedScreen('ShareNumberForView', ShareNumberForView),
  WriteNumberView: loadedScreen('WriteNumberView', WriteNumberView),
  ShareDataScopeView: loadedScreen('ShareDataScopeView', ShareDataScopeView),
  ShareOtpView: loadedScreen('ShareOtpView', ShareOtpView),
  ShareResultView: loadedScreen('ShareResultView', ShareResultView),
  ManageSharedNumberView: loadedScreen('ManageSharedNumberView', ManageSharedNumberView),
  ExitProcess: undefined,
};

export const SharingGroup = () => <FlowStack flow={sharingFlow} screens={screens} />;
