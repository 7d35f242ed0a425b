/*
 * Checks a login form in a fixed order: the lock, the customer and secret, what that secret
 * demands, and whether the customer is active. Every step relies on a refusal not returning. The
 * result is the customer and the kind of secret; opening a session is left to the caller.
 */
import type { Customer, Secret } from '../records/customer';
import type { World } from '../records/world';
import { refuse } from '../refuse';
import { countWrong, forgetWrong, isLocked } from './attempts';
import { checkCode, hasCode, requireCode, sendCode } from './codes';
import { decrypt } from './loginKey';
import { addAccount } from './proof';

/** Whoever reads the mail of an account's owner owns the account. */
export function activate(world: World, customer: Customer) {
  customer.isActive = true;
  // addAccount puts a new array into world.unclaimed, so this loop goes on over the old one and
  // skips no account.
  for (const account of world.unclaimed)
    if (account.owner.email === customer.login) addAccount(world, customer, account);
}

export const activationOf = (login: string) => `activation:${login}`;

const refuseLocked = (isBusiness: boolean) =>
  isBusiness ? refuse(429, 'too_many_requests') : refuse(403, 'account_locked');

function checkSecret(world: World, form: URLSearchParams): [Customer, Secret] {
  const login = (form.get('username') ?? '').trim().toLowerCase();
  const kind = form.get('grant_type') === 'b2b' ? 'business' : 'individual';
  // Comes before the lock and the count, so an unreadable or outdated password is refused with 400
  // and is not counted as a wrong try.
  const password = decrypt(form.get('password') ?? '', form.get('login_datetime') ?? '');
  if (isLocked(world, login)) refuseLocked(kind === 'business');

  const customer = world.customers.find(
    (one) =>
      one.login === login &&
      one.kind === kind &&
      (kind === 'business' || one.company === form.get('company_id')),
  );
  const secret = customer?.secrets.find(({ value }) => value === password);
  // An unknown login is counted and answered just like a wrong secret, so the answer does not tell
  // which logins exist.
  if (!customer || !secret) {
    if (countWrong(world, login)) refuseLocked(kind === 'business');
    return refuse(401, 'unauthorized');
  }
  forgetWrong(world, login);
  return [customer, secret];
}

/** The customer whom a login form names, once nothing is left to demand. */
export function signIn(world: World, form: URLSearchParams) {
  const [customer, { kind, demand }] = checkSecret(world, form);
  const { login } = customer;
  const code = form.get('otp_code');

  if (demand === 'otp_verification_needed')
    requireCode(world, `sign-in:${login}`, { to: login, length: 6 }, code, { status: 403 });
  else if (demand) refuse(403, demand);

  if (!customer.isActive) {
    if (code === null) {
      // A code that is already waiting is kept, so repeated logins do not send another.
      if (!hasCode(world, activationOf(login))) sendCode(world, activationOf(login), { to: login });
      refuse(403, 'account_inactive');
    }
    checkCode(world, activationOf(login), code, { status: 403 });
    activate(world, customer);
  }
  return { customer, secret: kind };
}
