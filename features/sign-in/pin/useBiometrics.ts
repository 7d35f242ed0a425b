import { useFeatureFlag } from '@/core/flags';
import {
  BiometricsAuthenticationStateType,
  biometricsFibonacciNumbers,
  LoginType,
  store,
  type StoreState,
} from '@/core/store';

/** Whether a customer who signed in with a password is asked to set up a PIN or biometrics. */
function isOfferDue({ auth, biometrics }: StoreState) {
  // Without credentials in memory there is nothing that a PIN could open later.
  if (!biometrics.ssoFormCredentials) return false;
  if (biometrics.biometricsPinSaved || biometrics.userCredentialsSavedBiometrics) return false;
  if (biometrics.biometricsAuthenticationState === BiometricsAuthenticationStateType.FULFILLED) return false;

  const comesBack =
    biometrics.showFibonacciBiometrics &&
    biometricsFibonacciNumbers.includes(biometrics.biometricsFibonacciValue);
  const wasDeclined = biometrics.biometricsDisabled || biometrics.wasManuallyDisabled;
  return comesBack || (auth.currentLoginContext === LoginType.SSO && !wasDeclined);
}

export function useBiometrics() {
  const { showBiometricsPrompts } = useFeatureFlag();
  return {
    /** Reads the state of the moment in which it is called. */
    shouldShowBiometricsSettingsGroup: () => showBiometricsPrompts && isOfferDue(store.getState()),
  };
}
