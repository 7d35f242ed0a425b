/*
 * Builds a stock of accounts for trying out the ways in which adding an account can go. They
 * differ in what the proof has to work with: an owner with a PESEL, a phone and an e-mail address,
 * an owner lacking some of these, or a refusal code that ends the attempt. Two hold no numbers at
 * all, just an instalment agreement. The closing map sets isAuthorized to false on each entry,
 * overriding whatever the builder gave, so an account added here starts unproven without saying
 * so.
 */
import { AccountType, type Account } from '../records/account';
import { account, agreement, postpaidNumber, prepaidNumber } from './builders';
import { usualPersonalId } from './personalIds';

const { POSTPAID, PREPAID } = AccountType;

/** Accounts that no login holds yet: a customer can prove them and add them. */
export const unclaimedAccounts = (): Account[] =>
  [
    account('20009001', POSTPAID, [postpaidNumber('600900101')]),
    account('20009002', PREPAID, [prepaidNumber('600900102', 30)], {
      owner: { personalId: usualPersonalId, phone: '48600900102', email: 'wlasciciel@example.com' },
    }),
    // Nobody gave a PESEL with this card, so the PUK has to do, and only for one session.
    account('20009003', PREPAID, [prepaidNumber('600900103', 10)], { owner: { phone: '48600900103' } }),
    account('20009004', POSTPAID, [postpaidNumber('600900104')], { refusal: 'not_personal_account' }),
    account('20009005', PREPAID, [prepaidNumber('600900105', 0)], { refusal: 'customer_account_inactive' }),
    account('20009006', PREPAID, [prepaidNumber('600900106', 0)], {
      refusal: 'customer_account_unregistered',
    }),
    account('20009007', POSTPAID, [postpaidNumber('600900107')], { refusal: 'zk5_blocked' }),
    account('20009008', POSTPAID, [], {
      owner: { personalId: usualPersonalId, phone: '48600900108', email: 'wlasciciel@example.com' },
      agreements: [agreement('RAT/2026/0901', 'Tablet Nivo 11', 12, 3)],
    }),
    account('20009009', POSTPAID, [], {
      owner: { personalId: usualPersonalId },
      agreements: [agreement('RAT/2026/0902', 'Zegarek Nivo 2', 10, 1)],
    }),
    account('20009010', PREPAID, [prepaidNumber('600900110', 15)], {
      owner: { personalId: usualPersonalId, phone: '48600900110', needsNoCode: true },
    }),
  ].map((one) => ({ ...one, isAuthorized: false }));
