import { useEffect } from 'react';

import { FlowStack, loadedScreen, type ScreenProps } from '@/shell/navigation';

import { ClausePresentationView } from './screens/ClausePresentationView';
import { ConfirmPresentationDataView } from './screens/ConfirmPresentationDataView';
import { PresentationServiceResultView } from './screens/PresentationServiceResultView';
import { PresentationServicesView } from './screens/PresentationServicesView';
import { SetupFailedView } from './screens/SetupFailedView';
import { WithdrawSevraBoxConsentView } from './screens/WithdrawSevraBoxConsentView';
import { useSevraboxSetupDataActor } from './useSevraboxSetupDataActor';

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

export function SevraboxSetupGroup({ route }: ScreenProps<'SevraboxSetupGroup'>) {
  const { sevraBoxAvailable } = route.params;
  const [{ value }, send] = useSevraboxSetupDataActor();
  const isAtStart = value === 'InitialSevraBox';

  useEffect(() => {
    if (isAtStart) send(sevraBoxAvailable ? 'PresentationServices' : 'WithDrawConsent');
  }, [isAtStart, sevraBoxAvailable, send]);

  return <FlowStack service="sevraboxSetupDataService" screens={screens} />;
}
