/*
 * Takes one store through no credentials, a password login, a refusal and sixty counted logins,
 * asking after each stage whether the offer stands. Every stage builds on the state left by the
 * one before, so the order of the dispatches matters.
 */
import { FeatureFlagsProvider } from '@/core/flags';
import {
  disableBiometrics,
  incrementBiometricsFibonacciValue,
  LoginType,
  saveSsoFormCredentials,
  setShowFibonacciBiometrics,
  store,
  switchCurrentLoginContext,
} from '@/core/store';
import { renderScreen } from '@/test/renderScreen';

import { useBiometrics } from './useBiometrics';

const anna = { username: 'anna@example.com', password: 'a-password', ssoLoginSubtype: 'Individual' } as const;

test('the offer comes after a login with a password, and after a refusal only at some logins', () => {
  // The function that lands here reads the store when it is called, so no new render is needed
  // between a dispatch and the next expectation.
  let isOffered = () => false;
  function Probe() {
    isOffered = useBiometrics().shouldShowBiometricsSettingsGroup;
    return null;
  }
  renderScreen(
    <FeatureFlagsProvider>
      <Probe />
    </FeatureFlagsProvider>,
  );

  store.dispatch(switchCurrentLoginContext(LoginType.SSO));
  expect(isOffered()).toBe(false);
  store.dispatch(saveSsoFormCredentials(anna));
  expect(isOffered()).toBe(true);
  store.dispatch(disableBiometrics());
  expect(isOffered()).toBe(false);

  // A login without an offer gives an empty array, which `flat` removes; an offer at 7 gives [7].
  const offeredAt = Array.from({ length: 60 }, () => {
    store.dispatch(incrementBiometricsFibonacciValue());
    return isOffered() ? [store.getState().biometrics.biometricsFibonacciValue] : [];
  }).flat();
  expect(offeredAt).toEqual([7, 11, 18, 23, 29, 37, 45, 60]);

  store.dispatch(setShowFibonacciBiometrics(false));
  for (let login = 1; login < 7; login++) store.dispatch(incrementBiometricsFibonacciValue());
  expect(isOffered()).toBe(false);
});
