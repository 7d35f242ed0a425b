import { t } from '@/core/i18n';
import {
  deleteSealedSecret,
  deleteSecret,
  readSealedSecret,
  readSecret,
  writeSealedSecret,
  writeSecret,
} from '@/platform/secureStore';

import { SSOLoginSubtype } from './authSlice';

/**
 * The PIN, and what it or a finger opens, belong to whoever set them. They outlive a sign-out, and go when that customer
 * switches them off or the operator refuses the password. Nobody else sees more than the pad.
 */
const PIN = 'APP_PIN';
const CREDENTIALS = 'USER_CREDENTIALS';
const BIOMETRIC_CREDENTIALS = 'USER_CREDENTIALS_BIOMETRICS';
/** The phone's. For whom the operator sends to it stands in `registeredFor`. */
const FIREBASE_DEVICE_ID = 'SAVED_FIREBASE_DEVICE_ID';

/** What the customer typed at the last account login. */
export interface SsoFormCredentials {
  username: string;
  password: string;
  ssoLoginSubtype: SSOLoginSubtype;
}

/** The customer code of a business, which opens less than its e-password. */
export const isCustomerCode = ({ ssoLoginSubtype, password }: SsoFormCredentials) =>
  ssoLoginSubtype === SSOLoginSubtype.BUSINESS && /^\d+$/.test(password);

export const savePinToStore = (pin: string) => writeSecret(PIN, pin);
export const getPinFromStore = () => readSecret(PIN);
export const deletePinFromStore = () => deleteSecret(PIN);

const asText = ({ username, password, ssoLoginSubtype }: SsoFormCredentials) =>
  JSON.stringify({ username, password, ssoLoginSubtype });

export const saveCredentialsToStore = (credentials: SsoFormCredentials) =>
  writeSecret(CREDENTIALS, asText(credentials));
export const getCredentialsFromStore = () => readSecret(CREDENTIALS);
export const deleteCredentialsFromStore = () => deleteSecret(CREDENTIALS);

const prompt = () => t('BiometricsAuthentication:Prompt');

/** Writing and reading ask for biometrics; what was written under one alias is found only there. */
export const saveCredentialsToBiometricStore = (credentials: string, alias: string) =>
  writeSealedSecret(BIOMETRIC_CREDENTIALS, credentials, alias, prompt());
export const getCredentialsFromBiometricStore = (alias: string) =>
  readSealedSecret(BIOMETRIC_CREDENTIALS, alias, prompt());
export const deleteCredentialsFromBiometricStore = (alias: string) =>
  deleteSealedSecret(BIOMETRIC_CREDENTIALS, alias);

export const saveFirebaseDeviceIdtore = (token: string) => writeSecret(FIREBASE_DEVICE_ID, token);
export const getFirebaseDeviceIdFromStore = () => readSecret(FIREBASE_DEVICE_ID);
