import { cleanUpMsisdn } from '@/core/format';
import {
  getCredentialsFromStore,
  saveCredentialsToStore,
  selectCurrentCompanyContext,
  selectCurrentPinOrBiometryContext,
  selectPinCredentialsSaved,
  SSOLoginSubtype,
  store,
  type SsoFormCredentials,
} from '@/core/store';

import { readStoredCredentials } from './storedCredentials';

const isBusiness = ({ ssoLoginSubtype }: SsoFormCredentials) => ssoLoginSubtype === SSOLoginSubtype.BUSINESS;

const isSameCustomer = (one: SsoFormCredentials, other: SsoFormCredentials) =>
  isBusiness(one) && isBusiness(other)
    ? cleanUpMsisdn(one.username) === cleanUpMsisdn(other.username)
    : isBusiness(one) === isBusiness(other) && one.username.toLowerCase() === other.username.toLowerCase();

/** The code of a business, which opens less than its e-password. */
const isCode = (credentials: SsoFormCredentials) =>
  isBusiness(credentials) && /^\d+$/.test(credentials.password);

/** The PIN of the customer who has just signed in by form opens what was typed there: a new password, or a stronger one. */
export async function renewPin(typed: SsoFormCredentials) {
  const state = store.getState();
  if (!selectPinCredentialsSaved(state)) return;
  if (selectCurrentPinOrBiometryContext(state) !== selectCurrentCompanyContext(state)) return;
  const stored = readStoredCredentials(await getCredentialsFromStore());
  if (!stored || !isSameCustomer(stored, typed)) return;
  if (isCode(typed) && !isCode(stored)) return;
  await saveCredentialsToStore(typed);
}
