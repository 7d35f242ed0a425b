import { useEffect, useEffectEvent } from 'react';

import {
  forgetOutdatedCredentials,
  getCredentialsFromBiometricStore,
  selectBiometricsAlias,
  selectBiometricsOption,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useLoginActor } from '@/shell/machines';

import { readStoredCredentials } from './storedCredentials';
import { useStoredLogin } from './useStoredLogin';

/** The screen has come to rest when the system asks for the finger. */
const DELAY = 1000;

/** Asks for the finger as soon as the screen shows, and signs in with what it opens. */
export function useBiometricsLogin() {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const method = useAppSelector(selectBiometricsOption);
  const alias = useAppSelector(selectBiometricsAlias);
  const login = useStoredLogin();

  const signIn = useEffectEvent(async () => {
    try {
      const credentials = readStoredCredentials(alias ? await getCredentialsFromBiometricStore(alias) : null);
      if (credentials && (await login(method, credentials))) return;
      // A finger that was added to the phone has locked them for good: nobody is asked again for what opens nothing.
      if (!credentials) await dispatch(forgetOutdatedCredentials());
    } catch (error) {
      console.info('CredentialsFromBiometric error', error);
    }
    // A refusal has moved the machine on by now: then this changes nothing.
    send('BiometricLoginFailed');
  });

  useEffect(() => {
    const timer = setTimeout(() => void signIn(), alias ? DELAY : 0);
    return () => clearTimeout(timer);
  }, [alias]);
}
