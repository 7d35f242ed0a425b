import type { Context } from 'hono';

import type { Env } from './context';
import type { Account } from './records/account';
import type { Session } from './records/world';
import { refuse } from './refuse';

/** "48" and nine digits, however the number was written. */
export const apiNumber = (written: string) => {
  const digits = written.replace(/\D/g, '');
  return digits.length > 9 ? digits : `48${digits}`;
};

/**
 * The accounts that a session may look into. A person has to prove each account first; a business, and whoever signs
 * in over the mobile network, has done so.
 */
export const openAccounts = ({ var: { session } }: Context<Env>) =>
  session.customer.accounts.filter(
    ({ isAuthorized, ownershipModel }) =>
      isAuthorized ||
      ownershipModel !== 'owner' ||
      session.customer.kind === 'business' ||
      session.loginType === 'automatic',
  );

/** The account that a request names; others do not exist for the customer. */
export const ownAccount = (c: Context<Env>, code = '') =>
  openAccounts(c).find(({ billAccountCode }) => billAccountCode === code) ??
  refuse(404, 'billing_account_not_found');

/** The number that a request names, with its billing account. */
export function ownNumber(c: Context<Env>, written = '') {
  const msisdn = apiNumber(written);
  for (const account of openAccounts(c)) {
    const subscription = account.subscriptions.find((one) => one.msisdn === msisdn);
    if (subscription) return { account, subscription };
  }
  return refuse(404, 'subscription_not_found');
}

/** Ends a change of what the customer may only look at. */
export function assertChangeable({ ownershipModel }: Account) {
  if (ownershipModel === 'restricted') refuse(403, 'access_denied', { type: 'access_denied' });
}

export function changeableNumber(c: Context<Env>, written?: string) {
  const found = ownNumber(c, written);
  assertChangeable(found.account);
  return found;
}

/** Whether the account's own password opened the session, not a customer code or the mobile network. */
const hasPassword = ({ customer: { kind }, secret, loginType }: Session) =>
  loginType !== 'automatic' && (kind === 'individual' || secret === 'password');

/** How much a business may see. */
export const accessLevelOf = (session: Session) =>
  session.customer.kind === 'business' ? (hasPassword(session) ? 'full' : 'basic') : null;

/** Ends what a business may see only with its password. */
export function assertFullAccess({ var: { session } }: Context<Env>) {
  if (accessLevelOf(session) === 'basic')
    refuse(417, 'invalid_password_type', { type: 'invalid_password_type' });
}

/** Ends what changes the very card that let the customer in. */
export function assertPassword({ var: { session } }: Context<Env>) {
  if (hasPassword(session)) return;
  const kind = session.customer.kind === 'business' ? 'business' : 'personal';
  refuse(403, `invalid_${kind}_client_password_type`);
}
