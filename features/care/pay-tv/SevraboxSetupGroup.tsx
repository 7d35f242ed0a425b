import { FlowStack, loadedScreen } from '@/shell/navigation';

import { getFirstStep, useSevraBoxClientQuery } from './api';
import { ClausePresentationView } from './ClausePresentationView';
import { ConfirmPresentationDataView } from './ConfirmPresentationDataView';
import { InitialSevraBox } from './InitialSevraBox';
import { PresentationServiceResultView } from './PresentationServiceResultView';
import { PresentationServicesView } from './PresentationServicesView';
import { SetupFailedView } from './SetupFailedView';
import { WithdrawSevraBoxConsentView } from './WithdrawSevraBoxConsentView';
import { sevraBoxSetupFlow } from './useSevraboxSetupDataActor';

const screens = [
  loadedScreen('InitialSevraBox', InitialSevraBox, { titleKey: 'ViewTitles:PresentationServicesView' }),
  loadedScreen('PresentationServicesView', PresentationServicesView),
  loadedScreen('WithdrawSevraBoxConsentView', WithdrawSevraBoxConsentView),
  loadedScreen('PresentationServiceResultView', PresentationServiceResultView),
  loadedScreen('ConfirmPresentationDataView', ConfirmPresentationDataView),
  loadedScreen('ClausePresentationView', ClausePresentationView),
  loadedScreen('DataLoadErrorView', SetupFailedView, { titleKey: 'ViewTitles:PresentationServicesView' }),
];

export function SevraboxSetupGroup() {
  const { data } = useSevraBoxClientQuery();
  return <FlowStack flow={sevraBoxSetupFlow} first={data && getFirstStep(data)} screens={screens} />;
}
