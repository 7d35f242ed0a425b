import {
  selectCurrentPinOrBiometryContext,
  switchCurrentCompanyContext,
  switchSsoLoginSubtype,
  useAppDispatch,
  useAppSelector,
  type SsoFormCredentials,
} from '@/core/store';

import type { LoginMode } from '../account/loginTypes';
import { useSSOLogin } from '../account/useSSOLogin';

/**
 * Signs in with stored credentials, as the company's customer that they were stored for. Credentials that the operator
 * no longer takes are deleted: sent at every start, they would lock the account.
 */
export function useStoredLogin() {
  const dispatch = useAppDispatch();
  const companyContext = useAppSelector(selectCurrentPinOrBiometryContext);
  const { ssoLogin } = useSSOLogin('BIOMETRICS');

  return (mode: LoginMode | null | undefined, credentials: SsoFormCredentials) => {
    dispatch(switchCurrentCompanyContext(companyContext));
    if (credentials.ssoLoginSubtype) dispatch(switchSsoLoginSubtype(credentials.ssoLoginSubtype));
    return ssoLogin(mode, credentials);
  };
}
