import { useState } from 'react';

import { deleteApplicationPin, getCredentialsFromStore, getPinFromStore, useAppDispatch } from '@/core/store';
import { useFlowServices } from '@/shell/machines';

import { readStoredCredentials } from './storedCredentials';
import { useStoredLogin } from './useStoredLogin';

/** The PIN opens the credentials behind it, and these the account. One wrong PIN, and the password is asked for. */
export function useAppPinLogin() {
  const dispatch = useAppDispatch();
  const { loginService } = useFlowServices();
  const login = useStoredLogin('BIOMETRICS');
  const [isLoading, setLoading] = useState(false);

  const open = async (pin: string) => {
    if ((await getPinFromStore()) !== pin) return false;
    const credentials = readStoredCredentials(await getCredentialsFromStore());
    if (!credentials) {
      await dispatch(deleteApplicationPin());
      return false;
    }
    return Boolean(await login('PIN_CODE', credentials));
  };

  return {
    isLoading,
    onPinLogin: async (pin: string) => {
      if (isLoading) return;
      setLoading(true);
      const isOpened = await open(pin).catch(() => false);
      if (isOpened) return;
      loginService.send('PinLoginFailed');
      // The customer has been told why: the form lies ready under the alert, and the PIN is not offered again.
      if (loginService.getState().matches('SSOLoginView')) {
        loginService.restart();
        loginService.send('LoginViaSSO');
      }
    },
  };
}
