import { addDays, addMonths } from '../data/dates';
import type { Account, Agreement } from '../records/account';
import type { Bill, Entry } from '../records/money';
import { money, sum } from './entries';
import { amountOf, invoicesOf } from './invoices';

const timeToPay = 14;

/** Counted from the running period, which is 0; the one before is -1. */
function periodOf({ periodStart }: Account, moment: string) {
  const [start, date] = [new Date(periodStart), new Date(moment)];
  const months =
    (date.getUTCFullYear() - start.getUTCFullYear()) * 12 + date.getUTCMonth() - start.getUTCMonth();
  return addMonths(periodStart, months) > moment ? months - 1 : months;
}

const isCharge = ({ amount, kind }: Entry) => amount < 0 && kind !== 'cardCharge';

function bill(account: Account, period: number, charges: Entry[]): Bill {
  const end = addMonths(account.periodStart, period + 1);
  const isClosed = Date.parse(end) <= Date.now();
  const dates = {
    billingPeriod: { from: addMonths(account.periodStart, period), to: addDays(end, -1) },
    createDate: isClosed ? end : charges.at(-1)!.day,
    paymentDate: addDays(end, timeToPay),
  };
  const instalments = charges.filter((charge) => charge.instalment);
  // What is corrected is the latest invoice at the time.
  const corrections = account.entries.filter(
    ({ kind, day }) => kind === 'correction' && periodOf(account, day) === period + 1,
  );
  const invoices = invoicesOf(account, charges, corrections, dates, isClosed);
  return {
    ...dates,
    totalAmount: sum(invoices.map(amountOf)),
    totalPaidAmount: 0,
    overdueAmount: 0,
    invoices,
    installments: instalments.length
      ? instalments.map((one) => ({ ...one.instalment!, paid: false, amount: -one.amount }))
      : null,
  };
}

/** What came in pays the oldest bills first, and on each bill one document after the other. */
function settle(account: Account, oldestFirst: Bill[]) {
  const corrections = oldestFirst.flatMap(({ invoices }) => invoices.flatMap((one) => one.corrections ?? []));
  const comesIn = [...account.entries.filter((entry) => entry.amount > 0), ...corrections];
  // A correction makes its invoice smaller; only one without an invoice pays for something.
  let left = sum(comesIn.map(({ amount }) => amount));
  for (const one of oldestFirst) {
    for (const document of one.invoices) {
      document.paidAmount = Math.min(left, amountOf(document));
      left = money(left - document.paidAmount);
      if (document.documentType === 'InstallmentNote')
        for (const instalment of one.installments ?? [])
          instalment.paid = document.paidAmount === amountOf(document);
    }
    one.totalPaidAmount = sum(one.invoices.map(({ paidAmount }) => paidAmount));
    const owed = money(one.totalAmount - one.totalPaidAmount);
    one.overdueAmount = Date.parse(one.paymentDate) < Date.now() ? owed : 0;
  }
}

/** An account's bills, newest first; what was charged since the last one makes a bill of its own. */
export function billsOf(account: Account): Bill[] {
  if (account.type !== 'Postpaid') return [];
  const byPeriod = new Map<number, Entry[]>();
  for (const charge of account.entries.filter(isCharge)) {
    const period = periodOf(account, charge.day);
    const charges = byPeriod.get(period);
    if (charges) charges.push(charge);
    else byPeriod.set(period, [charge]);
  }
  const bills = [...byPeriod]
    .toSorted(([one], [other]) => one - other)
    .map(([period, charges]) => bill(account, period, charges));
  settle(account, bills);
  return bills.toReversed();
}

export const overdueOf = (account: Account) =>
  sum(billsOf(account).map(({ overdueAmount }) => overdueAmount));

/** The parts of an agreement; those that are billed count as paid with their bill. */
export function instalmentsOf(account: Account, { id, installments }: Agreement) {
  const billed = billsOf(account)
    .flatMap((one) => one.installments ?? [])
    .filter(({ planId }) => planId === id);
  return installments.map((instalment) => ({
    ...instalment,
    paid: billed.find((one) => one.sequenceNumber === instalment.sequenceNumber)?.paid ?? instalment.paid,
  }));
}
