/*
 * Runs the thunks of the biometrics slice against a fresh store and a simulated device, then
 * compares two things: the flags in the state and what the secure store holds. Failures are forced
 * by making one write or deletion reject, or by letting the simulated customer cancel the check.
 * The PIN tests follow the order in which credentials and PIN are written and removed; the last
 * two cover credentials behind biometrics, which are found by their alias.
 */
import * as secureStore from '@/platform/secureStore';
import { device } from '@/platform/simulatedDevice';

import { logout } from './authSlice';
import {
  deleteApplicationPin,
  deleteUserCredentialsBiometrics,
  disableBiometrics,
  forgetOutdatedCredentials,
  saveApplicationPin,
  saveSsoFormCredentials,
  saveTemporaryApplicationPin,
  saveUserCredentials,
  saveUserCredentialsBiometrics,
  setBiometricsDeletionStatus,
} from './biometricsSlice';
import {
  getCredentialsFromBiometricStore,
  getCredentialsFromStore,
  getPinFromStore,
} from './secureCredentials';
import { createStore } from './store';

const anna = { username: 'anna', password: 'a-password', ssoLoginSubtype: 'Individual' } as const;

test('a PIN counts as saved when the credentials behind it are', async () => {
  const store = createStore();
  store.dispatch(saveSsoFormCredentials(anna));
  store.dispatch(saveTemporaryApplicationPin({ pin: '4711' }));
  // Only the next write is refused. Credentials are written before the PIN, so this one hits them
  // and the PIN is never reached; the temporary PIN stays for a second attempt.
  const write = jest.spyOn(secureStore, 'writeSecret').mockRejectedValueOnce(new Error('full'));

  await store.dispatch(saveApplicationPin('4711'));
  expect(await getPinFromStore()).toBeNull();
  expect(store.getState().biometrics).toMatchObject({
    biometricsPinSaved: false,
    biometricsAuthenticationState: 'ERROR',
    biometricsApplicationTemporaryPin: '4711',
  });

  // Forgets the calls of the failed attempt, so that the list below holds only the two writes of
  // the retry, in their order.
  write.mockClear();
  await store.dispatch(saveApplicationPin('4711'));
  expect(write.mock.calls.map(([name]) => name)).toEqual(['USER_CREDENTIALS', 'APP_PIN']);
  expect(JSON.parse((await getCredentialsFromStore()) ?? '')).toEqual(anna);
  expect(await getPinFromStore()).toBe('4711');
  const { biometrics } = store.getState();
  expect(biometrics).toMatchObject({ biometricsPinSaved: true, biometricsAuthenticationState: 'FULFILLED' });
  expect(biometrics.biometricsApplicationTemporaryPin).toBeUndefined();
});

test('a PIN opens the account of the session that set it, and takes its password with it', async () => {
  const store = createStore();
  const isSaved = () => store.getState().biometrics.biometricsPinSaved;
  store.dispatch(saveSsoFormCredentials(anna));
  store.dispatch(logout());
  // After logout the session has no credentials. Writing some straight into the secure store does
  // not help, because saveApplicationPin takes them from the state and throws before it touches
  // the store.
  await store.dispatch(saveUserCredentials(anna));
  await store.dispatch(saveApplicationPin('4711'));
  expect(isSaved()).toBe(false);

  store.dispatch(saveSsoFormCredentials({ ...anna, username: 'ewa' }));
  await store.dispatch(saveApplicationPin('4711'));
  expect(isSaved()).toBe(true);
  expect(await getCredentialsFromStore()).toContain('ewa');

  await store.dispatch(deleteApplicationPin());
  expect(isSaved()).toBe(false);
  expect([await getPinFromStore(), await getCredentialsFromStore()]).toEqual([null, null]);
});

test('a PIN that could not be replaced does not open the account that was to be behind the new one', async () => {
  const store = createStore();
  store.dispatch(saveSsoFormCredentials(anna));
  await store.dispatch(saveApplicationPin('4711'));
  store.dispatch(saveSsoFormCredentials({ ...anna, username: 'ewa' }));
  // The first write, of ewa's credentials, resolves and the second, of the PIN, is refused. The
  // old PIN 4711 was deleted before both, so none is left to open her account.
  const write = jest.spyOn(secureStore, 'writeSecret').mockResolvedValueOnce().mockRejectedValueOnce('full');
  await store.dispatch(saveApplicationPin('0815'));
  expect(write.mock.calls.at(-1)).toEqual(['APP_PIN', '0815']);
  expect(await getPinFromStore()).toBeNull();
});

test('whoever loses a PIN to an old password has declined nothing', async () => {
  const store = createStore();
  // Set to true first, so that the false expected below must come from forgetOutdatedCredentials.
  store.dispatch(setBiometricsDeletionStatus(true));
  store.dispatch(saveSsoFormCredentials(anna));
  await store.dispatch(saveApplicationPin('4711'));
  await store.dispatch(forgetOutdatedCredentials());
  expect(store.getState().biometrics).toMatchObject({
    biometricsPinSaved: false,
    biometricsDisabled: false,
    wasManuallyDisabled: false,
  });
});

test('credentials behind biometrics lie under their own alias, until they are deleted', async () => {
  device.biometrics = 'accepts';
  const store = createStore();
  // Starts from disabled, so that the false below shows that a successful save lifts it.
  store.dispatch(disableBiometrics());

  const { payload: alias = '' } = await store.dispatch(saveUserCredentialsBiometrics(anna));
  expect(store.getState().biometrics).toMatchObject({
    secureStoreAlias: alias,
    userCredentialsSavedBiometrics: true,
    biometricsDisabled: false,
  });
  // Another alias finds nothing; the credentials lie under the one that the thunk returned.
  expect(await getCredentialsFromBiometricStore('1')).toBeNull();
  expect(JSON.parse((await getCredentialsFromBiometricStore(alias)) ?? '')).toEqual(anna);

  await store.dispatch(deleteUserCredentialsBiometrics());
  expect(await getCredentialsFromBiometricStore(alias)).toBeNull();
});

test('a customer who cancels the check has nothing saved; a failed deletion still switches biometrics off', async () => {
  const log = jest.spyOn(console, 'warn').mockImplementation();
  device.biometrics = 'cancelled';
  const store = createStore();
  const outcome = await store.dispatch(saveUserCredentialsBiometrics(anna));
  expect(outcome.payload).toBe('ERROR');
  expect(JSON.stringify(log.mock.calls)).not.toContain(anna.password);
  expect(store.getState().biometrics).toMatchObject({
    userCredentialsSavedBiometrics: false,
    biometricsAuthenticationState: 'ERROR',
  });

  device.biometrics = 'accepts';
  await store.dispatch(saveUserCredentialsBiometrics(anna));
  // The device refuses the deletion, so the thunk rejects. Its rejected case runs the same reducer
  // as its fulfilled one: the alias is dropped and biometrics count as disabled by hand.
  jest.spyOn(secureStore, 'deleteSealedSecret').mockRejectedValueOnce(new Error('refused'));
  await store.dispatch(deleteUserCredentialsBiometrics());
  expect(store.getState().biometrics).toMatchObject({
    secureStoreAlias: undefined,
    userCredentialsSavedBiometrics: false,
    biometricsDisabled: true,
    wasManuallyDisabled: true,
  });
});
