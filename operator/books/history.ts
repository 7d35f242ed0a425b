/*
 * Turns an account's entries into the two lists of a money history, transactions and refills. Both
 * keep the entries whose moment falls in a range, reshape them for the answer and reverse them, so
 * the newest comes first as long as entries were added in order of time.
 */
import type { Account } from '../records/account';
import type { Entry, EntryKind } from '../records/money';

export interface Range {
  from: number;
  to: number;
}

/**
 * Both ends count, and either may be infinite for an open range. A moment that cannot be parsed is
 * in no range, since NaN fails both comparisons.
 */
export const isWithin = ({ from, to }: Range, moment: string) =>
  Date.parse(moment) >= from && Date.parse(moment) <= to;

/** What counts as a transaction, by the operator's words for it. */
const transactions: Partial<Record<EntryKind, string>> = {
  payment: 'BillPayment',
  topUp: 'TopUp',
  purchase: 'Package',
  topUpOfOther: 'TopUp',
  inactivity: 'InactivityFee',
  cardCharge: 'Subscription',
};

/** On a billed account what was ordered stands on the bills, and only the payments here. */
const isTransaction = ({ type }: Account, { kind }: Entry) =>
  type === 'Postpaid' ? kind === 'payment' || kind === 'cardCharge' : kind in transactions;

/**
 * An entry without a number of its own, such as a bill payment, passes whichever number is asked
 * for. A charge type other than inactivity_fee leaves the list empty. Amounts lose their sign
 * here: -30 is shown as 30.
 */
export const paymentsOf = (account: Account, range: Range, msisdn?: string, chargeType?: string) =>
  account.entries
    .filter(
      (one) =>
        isTransaction(account, one) &&
        isWithin(range, one.day) &&
        (!msisdn || !one.msisdn || one.msisdn === msisdn) &&
        (!chargeType || (chargeType === 'inactivity_fee' && one.kind === 'inactivity')),
    )
    .map(({ day, kind, description, amount }) => ({
      paymentDate: day,
      paymentType: transactions[kind],
      description,
      amount: Math.abs(amount),
    }))
    .toReversed();

export const refillsOf = ({ entries }: Account, msisdn: string, range: Range) =>
  entries
    .filter((one) => one.kind === 'topUp' && one.msisdn === msisdn && isWithin(range, one.day))
    .map(({ day, amount, description, hasBonus = false }) => ({
      created: day,
      amount,
      description,
      bonus: hasBonus,
    }))
    .toReversed();
