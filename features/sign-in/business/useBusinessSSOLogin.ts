import { useRef } from 'react';

import { selectTempLogin, selectTempPassword, useAppSelector } from '@/core/store';
import { useLoginActor } from '@/shell/machines';

import { useSSOLogin } from '../account/useSSOLogin';

/** Signs a business in once more, with the number and the secret that its refused login left in memory. */
export function useBusinessSSOLogin() {
  const [, send] = useLoginActor();
  const login = useAppSelector(selectTempLogin);
  const password = useAppSelector(selectTempPassword);
  const { ssoLogin, isLoading, loginError } = useSSOLogin();
  const last = useRef<Promise<unknown>>(Promise.resolve());

  const loginViaSso = (code?: string) => {
    if (!login || !password) return;
    last.current = ssoLogin(undefined, { username: login, password }, code).catch(() => undefined);
  };

  return {
    login,
    /** What was wrong with the code. */
    codeError: loginError,
    isLoading,
    loginViaSso,
    /** A message may be faster than the answer to the request that has sent it: the code waits for that. */
    loginAfterAnswer: (code: string) => void last.current.then(() => loginViaSso(code)),
    goToLoginPage: () => send('LoginViaSSO'),
  };
}
