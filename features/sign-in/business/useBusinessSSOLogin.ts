import { selectTempLogin, selectTempPassword, useAppSelector } from '@/core/store';
import { useLoginActor } from '@/shell/machines';

import { useSSOLogin } from '../hooks/useSSOLogin';

/** Signs a business in once more, with the number and the secret that its refused login left in memory. */
export function useBusinessSSOLogin() {
  const [, send] = useLoginActor();
  const login = useAppSelector(selectTempLogin);
  const password = useAppSelector(selectTempPassword);
  const { ssoLogin, isLoading, loginError } = useSSOLogin();

  return {
    login,
    /** What was wrong with the code. */
    codeError: loginError,
    isLoading,
    loginViaSso: (code?: string) => {
      if (login && password) void ssoLogin(undefined, { username: login, password }, code);
    },
    goToLoginPage: () => send('LoginViaSSO'),
  };
}
