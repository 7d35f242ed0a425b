import { cleanUpMsisdn } from '@/core/format';
import {
  forgetOutdatedCredentials,
  getCredentialsFromStore,
  isCustomerCode,
  saveCredentialsToStore,
  selectBiometricsOpenCodeOf,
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

async function renewPin(typed: SsoFormCredentials) {
  const stored = readStoredCredentials(await getCredentialsFromStore());
  if (!stored || !isSameCustomer(stored, typed)) return;
  if (isCustomerCode(typed) && !isCustomerCode(stored)) return;
  await saveCredentialsToStore(typed);
}

/**
 * The PIN of the customer who has just signed in by form opens what was typed there: a new password, or a stronger one.
 * Behind a finger nothing can be renewed without asking for it: a weaker code goes, and the set-up is offered again.
 */
export async function renewQuickLogin(typed: SsoFormCredentials) {
  const state = store.getState();
  if (selectCurrentPinOrBiometryContext(state) !== selectCurrentCompanyContext(state)) return;
  if (selectPinCredentialsSaved(state)) return renewPin(typed);
  const codeOf = selectBiometricsOpenCodeOf(state);
  if (codeOf && !isCustomerCode(typed) && isSameCustomer({ ...typed, username: codeOf }, typed))
    await store.dispatch(forgetOutdatedCredentials());
}
