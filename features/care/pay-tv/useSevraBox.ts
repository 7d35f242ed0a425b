/*
 * Decides whether pay-TV is offered, from a feature flag, the kind of login and the operator's
 * answer. The same condition that shows it is passed to the client query, whose data then yields
 * the first setup step.
 */
import { useFeatureFlag } from '@/core/flags';
import {
  LoginType,
  selectCurrentLoginContext,
  selectSsoLoginSubtype,
  SSOLoginSubtype,
  useAppSelector,
} from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

import { getFirstStep, useSevraBoxClientQuery } from './api';

/** Pay-TV beside the mobile services, for private persons who signed in to their account. */
export function useSevraBox() {
  const navigation = useAppNavigation();
  const { showMultiCompanySevrabox } = useFeatureFlag();
  const isBusiness = useAppSelector(selectSsoLoginSubtype) === SSOLoginSubtype.BUSINESS;
  const isAccount = useAppSelector(selectCurrentLoginContext) === LoginType.SSO;
  const isSevraBoxShown = showMultiCompanySevrabox && isAccount && !isBusiness;
  const { data } = useSevraBoxClientQuery(isSevraBoxShown);
  // Undefined both before the answer and when there is no step to take, which is why
  // `hasSevraBoxSetup` looks at `data` as well.
  const firstStep = data && getFirstStep(data);

  return {
    isSevraBoxShown,
    sevraBoxAvailable: firstStep === 'PresentationServices',
    /** Until the operator has answered, there may be. */
    hasSevraBoxSetup: isSevraBoxShown && (!data || firstStep !== undefined),
    sevraBoxAccounts: data?.accounts ?? [],
    sevraBoxSetupProcess: () => navigation.navigate('SevraboxSetupGroup'),
  };
}
