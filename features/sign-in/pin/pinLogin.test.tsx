/*
 * Runs the PIN and biometric login views against the store, a simulated device and the login
 * machine. The tests put secrets in place, drive the machine to the login step and then check
 * where it ends and what the store still claims. They cover a wrong PIN, secrets that have
 * vanished and the identity a stored customer signs in with.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import {
  deleteCredentialsFromBiometricStore,
  deleteCredentialsFromStore,
  deletePinFromStore,
  getPinFromStore,
  saveCredentialsToStore,
  savePinSaved,
  savePinToStore,
  saveUserCredentialsBiometrics,
  selectPinCredentialsSaved,
  selectUserCredentialsSavedBiometrics,
  store,
  switchCurrentPinOrBiometryContext,
} from '@/core/store';
import { device } from '@/platform/simulatedDevice';
import { renderScreen } from '@/test/renderScreen';

import { BiometricsLoginView } from './BiometricsLoginView';
import { PinLoginView } from './PinLoginView';

const shop = { username: '600100200', password: 'Sklep12345', ssoLoginSubtype: 'Business' } as const;

// The returned promise makes Jest wait until the PIN is stored.
beforeEach(() => {
  return savePinToStore('12345');
});

/**
 * The view is rendered first, because its services hold the machine that the events go to. The
 * keys are found by their Polish labels, such as "Cyfra 1"; an empty PIN presses none.
 */
const enter = (pin: string) => {
  const view = renderScreen(<PinLoginView />);
  act(() => view.services.loginService.send(['LoginViaSSO', 'PinEnabled']));
  [...pin].forEach((digit) => fireEvent.press(screen.getByRole('button', { name: `Cyfra ${digit}` })));
  return view;
};

test('one wrong PIN leads to the password form and sends nothing', async () => {
  await saveCredentialsToStore(shop);
  // Only the last digit differs from the stored 12345, so the whole PIN has to be compared.
  const { services, request } = enter('12346');
  await waitFor(() => expect(services.loginService.getState().matches('SSOLoginView')).toBe(true));
  // No request for a token may have gone out: the PIN is compared on the device before any
  // sign-in.
  expect(request.mock.calls.filter(([url]) => url.includes('token'))).toEqual([]);
  expect(await getPinFromStore()).toBe('12345');
});

// Each case takes away one half of what the login needs: the credentials or the PIN.
test.each([
  ['with nothing behind it', deleteCredentialsFromStore],
  ['that the secure store has lost', deletePinFromStore],
])('a PIN %s is not asked for, now or later', async (_what, lose) => {
  await saveCredentialsToStore(shop);
  // The flag says that a PIN is set up while the secret behind it is lost on the next line.
  store.dispatch(savePinSaved());
  await lose();
  const { services } = enter('');
  await waitFor(() => expect(services.loginService.getState().matches('SSOLoginView')).toBe(true));
  // The lowered flag is what covers "later": the store no longer claims a PIN.
  expect(selectPinCredentialsSaved(store.getState())).toBe(false);
});

test('a finger is not asked for again once the phone has locked what it opened', async () => {
  device.biometrics = 'accepts';
  const alias = await store.dispatch(saveUserCredentialsBiometrics(shop)).unwrap();
  // Only the stored secret goes; the store still counts the biometrics as set up until the view
  // finds out.
  await deleteCredentialsFromBiometricStore(alias);
  const { services } = renderScreen(<BiometricsLoginView />);
  act(() => services.loginService.send(['LoginViaSSO', 'BiometricEnabled']));
  await waitFor(() => expect(selectUserCredentialsSavedBiometrics(store.getState())).toBe(false), {
    timeout: 5_000,
  });
  expect(services.loginService.getState().matches('SSOLoginView')).toBe(true);
});

test('the stored customer signs in as what they were: a business, of that company', async () => {
  await saveCredentialsToStore(shop);
  // The company is chosen before the PIN is entered, and must come back as the current one after
  // the sign-in.
  store.dispatch(switchCurrentPinOrBiometryContext('SV'));
  enter('12345');
  await waitFor(() =>
    expect(store.getState().auth).toMatchObject({ ssoLoginSubtype: 'Business', currentCompanyContext: 'SV' }),
  );
});
