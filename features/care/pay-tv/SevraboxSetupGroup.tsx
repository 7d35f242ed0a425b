/*
 * Ties each state of the setup flow to a screen and hands both to FlowStack, which also gets the
 * first step if the client query already has data. The screens share the flow's machine and move
 * on by sending it events.
 */
import { FlowStack, loadedScreen, type StateScreens } from '@/shell/navigation';

import { getFirstStep, useSevraBoxClientQuery } from './api';
import { ClausePresentationView } from './ClausePresentationView';
import { ConfirmPresentationDataView } from './ConfirmPresentationDataView';
import { InitialSevraBox } from './InitialSevraBox';
import { PresentationServiceResultView } from './PresentationServiceResultView';
import { PresentationServicesView } from './PresentationServicesView';
import { SetupFailedView } from './SetupFailedView';
import { WithdrawSevraBoxConsentView } from './WithdrawSevraBoxConsentView';
import { sevraBoxSetupFlow } from './useSevraboxSetupDataActor';

/**
 * The keys are the machine's state names, so a state added there needs an entry here. ExitProcess
 * has no screen because it is the final state.
 */
const screens: StateScreens<typeof sevraBoxSetupFlow> = {
  InitialSevraBox: loadedScreen('InitialSevraBox', InitialSevraBox, {
    titleKey: 'ViewTitles:PresentationServicesView',
  }),
  PresentationServicesView: loadedScreen('PresentationServicesView', PresentationServicesView),
  WithdrawSevraBoxConsentView: loadedScreen('WithdrawSevraBoxConsentView', WithdrawSevraBoxConsentView),
  PresentationServiceResultView: loadedScreen('PresentationServiceResultView', PresentationServiceResultView),
  ConfirmPresentationDataView: loadedScreen('ConfirmPresentationDataView', ConfirmPresentationDataView),
  ClausePresentationView: loadedScreen('ClausePresentationView', ClausePresentationView),
  DataLoadErrorView: loadedScreen('DataLoadErrorView', SetupFailedView, {
    titleKey: 'ViewTitles:PresentationServicesView',
  }),
  ExitProcess: undefined,
};

export function SevraboxSetupGroup() {
  const { data } = useSevraBoxClientQuery();
  // With a linkable account first is "PresentationServices". Before data arrives, or when there is
  // nothing to do, it is undefined.
  return <FlowStack flow={sevraBoxSetupFlow} first={data && getFirstStep(data)} screens={screens} />;
}
