import { addDays, addMonths, day } from '../data/dates';
import type { Account, Agreement } from '../records/account';
import type { Bill, Entry, Invoice, Period } from '../records/money';
import { money, sum } from './entries';

const storage = 90 * day;
const timeToPay = 14;

/** Counted from the running period, which is 0; the one before is -1. */
function periodOf({ periodStart }: Account, moment: string) {
  const [start, date] = [new Date(periodStart), new Date(moment)];
  const months =
    (date.getUTCFullYear() - start.getUTCFullYear()) * 12 + date.getUTCMonth() - start.getUTCMonth();
  return addMonths(periodStart, months) > moment ? months - 1 : months;
}

function groupBy<Key>(charges: Entry[], keyOf: (charge: Entry) => Key) {
  const groups = new Map<Key, Entry[]>();
  for (const charge of charges) groups.set(keyOf(charge), [...(groups.get(keyOf(charge)) ?? []), charge]);
  return groups;
}

const isCharge = ({ amount, kind }: Entry) => amount < 0 && kind !== 'cardCharge';

/** Charges of a closed period stand on its invoice, except those that have a document of their own. */
function documentOf(account: Account, { kind }: Entry, isClosed: boolean) {
  if (kind === 'appStore') return 'GooglePlay';
  if (kind === 'instalment') return 'InstallmentNote';
  if (!isClosed) return 'Other';
  return account.invoiceType === 'e-invoice' ? 'EInvoice' : 'Invoice';
}

const prefixes: Record<string, string> = { GooglePlay: 'GP', InstallmentNote: 'NR', Other: 'O' };

/** Files are kept for 90 days; after that a duplicate can be ordered. */
function storedAs(account: Account, documentId: string, createDate: string) {
  const duplicate = account.duplicates[documentId];
  const isStored = Date.now() - Date.parse(createDate) < storage || duplicate === 'ready';
  const name = `faktura-${createDate.slice(0, 7)}.pdf`;
  return {
    files: isStored ? [{ id: documentId.replaceAll('/', '-'), name, fullFilename: name }] : [],
    reprintStatus: isStored
      ? undefined
      : duplicate === 'pending'
        ? ('pending' as const)
        : ('available' as const),
  };
}

interface BillDates {
  billingPeriod: Period;
  createDate: string;
  paymentDate: string;
}

function invoice(account: Account, documentType: string, charges: Entry[], dates: BillDates): Invoice {
  const month = dates.createDate.slice(0, 7).replace('-', '/');
  const documentId = `${prefixes[documentType] ?? 'F'}/${account.billAccountCode}/${month}`;
  const isInvoice = !prefixes[documentType];
  // What is corrected is the invoice that is to be paid at the time.
  const corrections = account.entries.filter(
    (one) =>
      isInvoice && one.kind === 'correction' && one.day >= dates.createDate && one.day < dates.paymentDate,
  );
  return {
    ...dates,
    documentId,
    documentType,
    amount: sum(charges.map(({ amount }) => -amount)),
    paidAmount: 0,
    corrections: corrections.length
      ? corrections.map(({ amount }, i) => ({
          documentId: `K/${account.billAccountCode}/${month}/${i + 1}`,
          documentType: 'CorrectiveInvoice',
          amount: -amount,
        }))
      : null,
    ...(isInvoice ? storedAs(account, documentId, dates.createDate) : { files: [] }),
    relatedDocuments:
      isInvoice && account.billType === 'detailed'
        ? [
            {
              documentId: `S/${account.billAccountCode}/${month}`,
              documentType: 'DetailedBill',
              reprintStatus: account.duplicates[`S/${account.billAccountCode}/${month}`]
                ? 'pending'
                : 'available',
            },
          ]
        : null,
  };
}

function bill(account: Account, period: number, charges: Entry[]): Bill {
  const from = addMonths(account.periodStart, period);
  const end = addMonths(account.periodStart, period + 1);
  const isClosed = period < 0;
  const dates = {
    billingPeriod: { from, to: addDays(end, -1) },
    createDate: isClosed
      ? end
      : charges
          .map((one) => one.day)
          .toSorted()
          .at(-1)!,
    paymentDate: addDays(end, timeToPay),
  };
  const byDocument = groupBy(charges, (charge) => documentOf(account, charge, isClosed));
  const instalments = charges.filter((charge) => charge.instalment);
  return {
    ...dates,
    totalAmount: sum(charges.map(({ amount }) => -amount)),
    totalPaidAmount: 0,
    overdueAmount: 0,
    invoices: [...byDocument].map(([type, entries]) => invoice(account, type, entries, dates)),
    installments: instalments.length
      ? instalments.map((one) => ({ ...one.instalment!, paid: false, amount: -one.amount }))
      : null,
  };
}

/** What came in pays the oldest bills first, and on each bill one document after the other. */
function settle(account: Account, oldestFirst: Bill[]) {
  let left = sum(account.entries.filter(({ amount }) => amount > 0).map(({ amount }) => amount));
  for (const one of oldestFirst) {
    for (const document of one.invoices) {
      document.paidAmount = Math.min(left, document.amount);
      left = money(left - document.paidAmount);
      if (document.documentType === 'InstallmentNote')
        for (const instalment of one.installments ?? [])
          instalment.paid = document.paidAmount === document.amount;
    }
    one.totalPaidAmount = sum(one.invoices.map(({ paidAmount }) => paidAmount));
    const owed = money(one.totalAmount - one.totalPaidAmount);
    one.overdueAmount = Date.parse(one.paymentDate) < Date.now() ? owed : 0;
  }
}

/** An account's bills, newest first; what was charged since the last one makes a bill of its own. */
export function billsOf(account: Account): Bill[] {
  if (account.type !== 'Postpaid') return [];
  const byPeriod = groupBy(account.entries.filter(isCharge), (charge) => periodOf(account, charge.day));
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
