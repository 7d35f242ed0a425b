import { selectTempLogin, selectTempPassword, useAppSelector } from '@/core/store';
import { useLoginActor } from '@/shell/machines';

import { useSSOLogin } from '../account/useSSOLogin';

/** Signs a business in once more, with the number and the secret that its refused login left in memory. */
export function useBusinessSSOLogin() {
  const [, send] = useLoginActor();
  const login = useAppSelector(selectTempLogin);
  const password = useAppSelector(selectTempPassword);
  const { ssoLogin, isLoading, loginError } = useSSOLogin();

  const loginViaSso = (code?: string) => {
    if (!login || !password) return;
    void ssoLogin(undefined, { username: login, password }, code);
  };

  return {
    login,
    /** What was wrong with the code. */
    codeError: loginError,
    isLoading,
    loginViaSso,
    goToLoginPage: () => send('LoginViaSSO'),
  };
}
