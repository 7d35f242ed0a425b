import {
  selectLastLogin,
  selectSsoLoginSubtype,
  SSOLoginSubtype,
  store,
  switchSsoLoginSubtype,
  useAppDispatch,
  useAppSelector,
  type TokenData,
} from '@/core/store';

import type { LoginCredentials, LoginHookMode, LoginMode } from './loginTypes';
import { useCompanyContext } from './useCompanyContext';
import { useLoginFields } from './useLoginFields';
import { useSignIn } from './useSignIn';

/** The one way into an account, for the login form and for every screen that holds credentials of its own. */
export function useSSOLogin(hookMode: LoginHookMode = 'LOGIN_FORM') {
  const dispatch = useAppDispatch();
  const ssoLoginSubtype = useAppSelector(selectSsoLoginSubtype);
  const company = useCompanyContext();
  const { check, ...fields } = useLoginFields(company.companyContext, useAppSelector(selectLastLogin));
  const { isLoading, signIn, stopSignIn } = useSignIn(hookMode, fields.setLoginError);

  /**
   * Signs in with what the fields hold, or with the given credentials. Gives the token; nothing when it stopped before
   * the operator was asked; and rejects when the operator refused. The customer has been told by then, so callers who
   * have nothing to add need not listen.
   */
  const ssoLogin = (mode?: LoginMode | null, credentials?: LoginCredentials, code?: string) => {
    // A caller may have switched it within the same press.
    const subtype = credentials?.ssoLoginSubtype ?? selectSsoLoginSubtype(store.getState());
    const login = (credentials?.username ?? fields.login).trim();
    // A field tells its text without blanks only when it is left, which the Enter key does not do.
    const password = credentials?.password ?? fields.password.trim();
    if (!check(login, password, subtype)) return Promise.resolve(undefined);

    const isBusiness = subtype === SSOLoginSubtype.BUSINESS;
    const outcome: Promise<TokenData | undefined> = signIn({ login, password, isBusiness, mode, code });
    outcome.catch(() => undefined);
    return outcome;
  };

  return {
    ...fields,
    ...company,
    ssoLoginSubtype,
    changeSsoSubtype: (subtype: SSOLoginSubtype) => dispatch(switchSsoLoginSubtype(subtype)),
    /** The account of the other company is another login. */
    changeCompanyContext: () => {
      stopSignIn();
      company.changeCompanyContext();
    },
    isLoading,
    ssoLogin,
    stopSignIn,
  };
}
