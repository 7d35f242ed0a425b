import { FlowStack, loadedScreen, type ScreenProps } from '@/shell/navigation';

import { ClausePresentationView } from './ClausePresentationView';
import { ConfirmPresentationDataView } from './ConfirmPresentationDataView';
import { PresentationServiceResultView } from './PresentationServiceResultView';
import { PresentationServicesView } from './PresentationServicesView';
import { SetupFailedView } from './SetupFailedView';
import { WithdrawSevraBoxConsentView } from './WithdrawSevraBoxConsentView';
import { sevraBoxSetupFlow } from './useSevraboxSetupDataActor';

const screens = [
  loadedScreen('PresentationServicesView', PresentationServicesView, {
    titleKey: 'ViewTitles:PresentationServicesView',
  }),
  loadedScreen('WithdrawSevraBoxConsentView', WithdrawSevraBoxConsentView, {
    titleKey: 'ViewTitles:WithdrawSevraBoxConsentView',
  }),
  loadedScreen('PresentationServiceResultView', PresentationServiceResultView, {
    titleKey: 'ViewTitles:PresentationServiceResultView',
  }),
  loadedScreen('ConfirmPresentationDataView', ConfirmPresentationDataView, {
    titleKey: 'ViewTitles:ConfirmPresentationDataView',
  }),
  loadedScreen('ClausePresentationView', ClausePresentationView, {
    titleKey: 'ViewTitles:ClausePresentationView',
  }),
  loadedScreen('DataLoadErrorView', SetupFailedView, { titleKey: 'ViewTitles:PresentationServicesView' }),
];

export const SevraboxSetupGroup = ({ route: { params } }: ScreenProps<'SevraboxSetupGroup'>) => (
  <FlowStack
    flow={sevraBoxSetupFlow}
    first={params.sevraBoxAvailable ? 'PresentationServices' : 'WithDrawConsent'}
    screens={screens}
  />
);
