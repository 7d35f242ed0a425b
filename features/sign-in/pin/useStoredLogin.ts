import {
  selectCurrentPinOrBiometryContext,
  switchCurrentCompanyContext,
  switchSsoLoginSubtype,
  useAppDispatch,
  useAppSelector,
  type SsoFormCredentials,
} from '@/core/store';

import type { LoginHookMode, LoginMode } from '../hooks/loginTypes';
import { useSSOLogin } from '../hooks/useSSOLogin';

/** Signs in with stored credentials, as the company's customer that they were stored for. */
export function useStoredLogin(hookMode?: LoginHookMode) {
  const dispatch = useAppDispatch();
  const companyContext = useAppSelector(selectCurrentPinOrBiometryContext);
  const { ssoLogin } = useSSOLogin(hookMode);

  return (mode: LoginMode | null | undefined, credentials: SsoFormCredentials) => {
    dispatch(switchCurrentCompanyContext(companyContext));
    if (credentials.ssoLoginSubtype) dispatch(switchSsoLoginSubtype(credentials.ssoLoginSubtype));
    return ssoLogin(mode, credentials);
  };
}
