import type { Account, Agreement } from '../records/account';
import type { Entry } from '../records/money';
import { addDays, addMonths, fromNow } from './dates';

export const startOfPeriod = () => fromNow(-4);

/** The bills of a year: a fee for each number, and calls that differ from month to month. */
export function billed(account: Account, months: number, unpaid: number): Entry[] {
  return Array.from({ length: months }, (_, monthsAgo) => {
    const issued = addMonths(account.periodStart, -monthsAgo);
    const day = addDays(issued, -1);
    const calls = ((Number(account.billAccountCode) + monthsAgo) % 7) * 2.5;
    const charges: Entry[] = account.subscriptions.map(({ msisdn }) => ({
      day,
      amount: -35,
      kind: 'fee',
      description: 'Abonament',
      msisdn,
    }));
    if (calls) charges.push({ day, amount: -calls, kind: 'calls', description: 'Połączenia poza pakietem' });
    const amount = account.subscriptions.length * 35 + calls;
    const paid: Entry = { day: addDays(issued, 2), amount, kind: 'payment', description: 'Wpłata' };
    return monthsAgo < unpaid ? charges : [...charges, paid];
  }).flat();
}

/** Top-ups of a number, and what it spent of them until this much was left. */
export function toppedUp(msisdn: string, balance: number): Entry[] {
  const twoMonthsAgo = `${fromNow(0, -2).slice(0, 8)}10T10:00:00.000Z`;
  const topUps = [twoMonthsAgo, addDays(twoMonthsAgo, 5), fromNow(-8)].map((day): Entry => ({
    day,
    amount: 25,
    kind: 'topUp',
    description: 'Doładowanie online',
    msisdn,
  }));
  const purchase: Entry = {
    day: addDays(twoMonthsAgo, 6),
    amount: -6,
    kind: 'purchase',
    description: 'Pakiet na weekend',
    msisdn,
  };
  const calls: Entry = {
    day: fromNow(-1),
    amount: balance - 69,
    kind: 'calls',
    description: 'Połączenia',
    msisdn,
  };
  return [...topUps, purchase, calls];
}

/** The last months of an agreement that is paid with the bills; the newest part is still to be paid. */
export const billedInstalments = ({ id, productName, installments }: Agreement, months: number): Entry[] => {
  const next = installments.findIndex(({ paid }) => !paid);
  return Array.from({ length: months }, (_, monthsAgo) => {
    const { sequenceNumber, amount } = installments[next - monthsAgo]!;
    const issued = addMonths(startOfPeriod(), -monthsAgo);
    const charge: Entry = {
      day: addDays(issued, -1),
      amount: -amount,
      kind: 'instalment',
      description: productName,
      instalment: { planId: id, sequenceNumber },
    };
    const paid: Entry = { day: addDays(issued, 2), amount, kind: 'payment', description: 'Wpłata' };
    return monthsAgo === 0 ? [charge] : [charge, paid];
  }).flat();
};
