import type { Account } from '../records/account';
import type { Entry, EntryKind } from '../records/money';

export const money = (value: number) => Math.round(value * 100) / 100;

export const sum = (amounts: number[]) => money(amounts.reduce((total, amount) => total + amount, 0));

/** Writes into the books what happens now. */
export const enter = (account: Account, entry: Omit<Entry, 'day'>) =>
  void account.entries.push({ day: new Date().toISOString(), ...entry });

/** What a card pays for touches no balance. */
const isOnAccount = ({ kind }: Entry) => kind !== 'cardCharge';

/** What a topped-up number has left. */
export const balanceOf = ({ entries }: Account, msisdn: string) =>
  sum(entries.filter((one) => one.msisdn === msisdn && isOnAccount(one)).map(({ amount }) => amount));

/** What a billed account owes; below zero, what it has paid too much. */
export const amountDue = ({ type, entries }: Account) =>
  type === 'Postpaid' ? sum(entries.filter(isOnAccount).map(({ amount }) => -amount)) : 0;

/** What a number has spent on something since the billing period began. */
export const spentOn = ({ entries, periodStart }: Account, msisdn: string, kind: EntryKind) =>
  sum(
    entries
      .filter((one) => one.msisdn === msisdn && one.kind === kind && one.day >= periodStart)
      .map(({ amount }) => -amount),
  );
