import type { Account } from '../records/account';
import type { Customer } from '../records/customer';
import type { World } from '../records/world';
import { refuse } from '../refuse';
import { countWrong, forgetWrong, isLocked } from './attempts';
import { decrypt } from './loginKey';

/** What a customer who wants to add an account may know about it. */
export interface Knowledge {
  personalId?: string;
  /** Encrypted: the customer code or the end of the PUK. */
  password?: string;
}

export const proofOf = ({ login }: Customer, { billAccountCode }: Account) =>
  `add:${login}:${billAccountCode}`;

/** An account that the customer may add: nobody's, or the customer's own. */
export function findAccount(world: World, customer: Customer, isIt: (account: Account) => boolean) {
  const found = [...world.unclaimed, ...customer.accounts].find(isIt);
  if (found?.refusal) refuse(400, found.refusal);
  if (found) return found;
  const isOthers = world.customers.some(({ accounts }) => accounts.some(isIt));
  return refuse(400, isOthers ? 'msisdn_not_match_sso_account' : 'no_billing_account');
}

/** Refuses whoever does not know the owner's PESEL, or a secret of the account's numbers. */
export function assertKnown(world: World, customer: Customer, account: Account, knowledge: Knowledge) {
  const subject = proofOf(customer, account);
  const { owner, subscriptions } = account;
  if (isLocked(world, subject)) refuse(400, 'client_locked');

  const { personalId, password } = knowledge;
  if (!password && !owner.personalId)
    refuse(400, 'no_personal_id_assigned_to_bill_account_use_zk4_authorization');
  const secret = password && decrypt(password);
  const isKnown = secret
    ? subscriptions.some(({ puk, zk5 }) => secret === puk || secret === zk5)
    : personalId === owner.personalId;
  if (isKnown) return forgetWrong(world, subject);
  const locks = countWrong(world, subject);
  refuse(400, locks ? 'client_locked' : password ? 'unauthorized' : 'wrong_personal_id');
}

/** Gives the account to the customer. Without a PESEL on record the proof lasts for one session. */
export function addAccount(world: World, customer: Customer, account: Account) {
  world.unclaimed = world.unclaimed.filter((one) => one !== account);
  if (!customer.accounts.includes(account)) customer.accounts.push(account);
  account.isAuthorized = true;
  account.authorizedOnce = !account.owner.personalId;
}
