import { useEffect, useEffectEvent, useState } from 'react';

import {
  forgetOutdatedCredentials,
  getCredentialsFromStore,
  getPinFromStore,
  useAppDispatch,
} from '@/core/store';
import { useFlowServices } from '@/shell/machines';

import { readStoredCredentials } from './storedCredentials';
import { useStoredLogin } from './useStoredLogin';

/** The PIN and what it opens; nothing when the secure store has lost either. */
async function readLocker() {
  const pin = await getPinFromStore();
  const credentials = readStoredCredentials(await getCredentialsFromStore());
  return pin && credentials ? { pin, credentials } : undefined;
}

/** The PIN opens the credentials behind it, and these the account. One wrong PIN, and the password is asked for. */
export function useAppPinLogin() {
  const dispatch = useAppDispatch();
  const { loginService } = useFlowServices();
  const login = useStoredLogin();
  const [isLoading, setLoading] = useState(false);

  // Nobody is asked for a PIN that opens nothing.
  const checkLocker = useEffectEvent(async () => {
    if (await readLocker()) return;
    await dispatch(forgetOutdatedCredentials());
    loginService.send('PinLoginFailed');
  });
  useEffect(() => void checkLocker().catch(() => undefined), []);

  const open = async (pin: string) => {
    const locker = await readLocker();
    return locker?.pin === pin && Boolean(await login('PIN_CODE', locker.credentials));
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
      if (loginService.getState().matches('SSOLoginView')) loginService.send('ToLoginForm');
    },
  };
}
