/*
 * Holds the entries of the sign-in form and runs the password request. The password is encrypted
 * first, then the machine is told and the request goes out; the answer fills the store and moves
 * the machine on, to Authenticated or to an alert over the form.
 */
import { useEffect, useState } from 'react';

import { useAuthMutation } from '@/core/api';
import { useRsa } from '@/core/crypto';
import { getFormattedDate } from '@/core/format';
import {
  convertLoginToSSO,
  logIn,
  selectCurrentCompanyContext,
  selectLastLogin,
  setLastLogin,
  setSessionStartTime,
  storeToken,
  updateLoggedID,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useLoginActor } from '@/shell/machines';

export function useSSOLogin() {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const companyContext = useAppSelector(selectCurrentCompanyContext);
  const [login, setLogin] = useState(useAppSelector(selectLastLogin));
  const [password, setPassword] = useState('');
  const { encryptPassword } = useRsa();
  const { mutateAsync, isLoading, isSuccess } = useAuthMutation({
    onSuccess: (token) => {
      dispatch(convertLoginToSSO());
      dispatch(updateLoggedID(login));
      dispatch(storeToken(token));
      dispatch(setSessionStartTime(Date.now()));
      dispatch(setLastLogin(login));
      // Sent last, since it ends the machine: by then the token and the login are dispatched.
      send('LoginSuccess');
    },
    onError: () => send('default_error'),
  });

  // Marks the customer as logged in from an effect, once a render has seen the success.
  useEffect(() => {
    if (isSuccess) dispatch(logIn());
  }, [isSuccess, dispatch]);

  const ssoLogin = async () => {
    const loginDatetime = getFormattedDate();
    // The same loginDatetime goes into the encryption and into the request, so it is read once.
    const encrypted = await encryptPassword(password, loginDatetime);
    // Must come before the request: only LoginReceived, which TryLogin enters, handles
    // LoginSuccess and default_error.
    send('TryLogin');
    await mutateAsync({
      type: 'password',
      username: login,
      password: encrypted,
      loginDatetime,
      companyContext,
    });
  };

  return { login, onLoginChange: setLogin, password, onPasswordChange: setPassword, isLoading, ssoLogin };
}
