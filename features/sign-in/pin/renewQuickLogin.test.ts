/*
 * Checks what a sign-in by form does to the quick login that is already set up. Credentials behind
 * a PIN are replaced when the same customer typed something at least as strong; those behind a
 * finger are dropped when they hold a weaker code.
 */
import {
  deleteApplicationPin,
  getCredentialsFromStore,
  saveCredentialsToStore,
  savePinSaved,
  saveUserCredentialsBiometrics,
  selectUserCredentialsSavedBiometrics,
  selectWasManuallyDisabled,
  store,
  type SsoFormCredentials,
} from '@/core/store';
import { device } from '@/platform/simulatedDevice';

import { renewQuickLogin } from './renewQuickLogin';

/**
 * The username can be given in another notation, to see whether both count as one number.
 */
const shop = (password: string, username = '600100200'): SsoFormCredentials => ({
  username,
  password,
  ssoLoginSubtype: 'Business',
});
const ewa = (password: string): SsoFormCredentials => ({
  username: 'ewa@example.com',
  password,
  ssoLoginSubtype: 'Individual',
});

// '+48 600 100 200' and '600100200' are one customer, as are two emails that differ only in case;
// 600100201 is another.
test.each([
  ['the e-password in place of the code', shop('12345'), shop('Sklep12345', '+48 600 100 200'), true],
  ['no code in place of the e-password', shop('Sklep12345'), shop('12345'), false],
  ['a new password', ewa('old'), { ...ewa('new'), username: 'Ewa@example.com' }, true],
  ['nothing of another customer', shop('12345'), shop('Sklep12345', '600100201'), false],
  ['nothing of a person, either', shop('12345'), ewa('new'), false],
])('a PIN takes over what the form has taken: %s', async (_case, stored, typed, isTaken) => {
  // With this flag set, the renewal takes the path for PINs.
  store.dispatch(savePinSaved());
  await saveCredentialsToStore(stored);
  await renewQuickLogin(typed);
  // The whole record is compared: a takeover also replaces the username with its typed form.
  expect(JSON.parse((await getCredentialsFromStore())!)).toEqual(isTaken ? typed : stored);
});

test.each([
  ['its e-password', shop('Sklep12345', '+48 600 100 200'), false],
  ['its code', shop('12345'), true],
  ['the e-password of another business', shop('Sklep12345', '600100201'), true],
])('a finger that opens the code of a business, after a sign-in with %s', async (_with, typed, isKept) => {
  device.biometrics = 'accepts';
  // The PIN goes first, because a saved one would be renewed and the biometrics not looked at.
  await store.dispatch(deleteApplicationPin());
  await store.dispatch(saveUserCredentialsBiometrics(shop('12345')));
  await renewQuickLogin(typed);
  expect(selectUserCredentialsSavedBiometrics(store.getState())).toBe(isKept);
  // Dropping the old code must not look like the customer's own choice, or the set-up would not be
  // offered again.
  if (!isKept) expect(selectWasManuallyDisabled(store.getState())).toBe(false);
});
