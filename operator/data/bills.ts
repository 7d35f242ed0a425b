/*
 * Makes up an account's bills and keeps count of what is paid on them. billsOf builds the list on
 * first use and stores it on the account; pay then changes those same objects, and owed and
 * overdue read them. Later changes to the account's subscriptions therefore do not alter bills
 * already made.
 */
import { fromNow } from './dates';
import type { Account } from './types';

export interface Invoice {
  documentId: string;
  documentType: string;
  amount: number;
  paidAmount: number;
  createDate: string;
  paymentDate: string;
  billingPeriod: { from: string; to: string };
  files: { id: string; name: string; fullFilename: string }[];
  reprintStatus?: 'available' | 'pending';
}

export interface Bill {
  billingPeriod: { from: string; to: string };
  createDate: string;
  paymentDate: string;
  totalAmount: number;
  totalPaidAmount: number;
  invoices: Invoice[];
}

const money = (value: number) => Math.round(value * 100) / 100;

function bill(account: Account, monthsAgo: number): Bill {
  // Differs from month to month, yet comes out the same each time for one account and month. One
  // subscription on account 20003001 gives 35 + 4 * 2.5 = 45 for the newest bill.
  const amount = money(
    account.subscriptions.length * 35 + ((Number(account.billAccountCode) + monthsAgo) % 7) * 2.5,
  );
  // The newest bills are the unpaid ones: with unpaidBills at 2, those of months 0 and 1.
  const paidAmount = monthsAgo < account.unpaidBills ? 0 : amount;
  // A period ends the day before its bill is made, and the next begins on the day of that bill, so
  // periods neither overlap nor leave a gap.
  const billingPeriod = { from: fromNow(-4, -monthsAgo - 1), to: fromNow(-5, -monthsAgo) };
  const createDate = fromNow(-4, -monthsAgo);
  const paymentDate = fromNow(10, -monthsAgo);
  const documentId = `F/${account.billAccountCode}/${createDate.slice(0, 7).replace('-', '/')}`;
  const name = `faktura-${createDate.slice(0, 7)}.pdf`;
  return {
    billingPeriod,
    createDate,
    paymentDate,
    totalAmount: amount,
    totalPaidAmount: paidAmount,
    invoices: [
      {
        documentId,
        documentType: account.invoiceType === 'e-invoice' ? 'EInvoice' : 'Invoice',
        amount,
        paidAmount,
        createDate,
        paymentDate,
        billingPeriod,
        // The older ones are kept in the archive, which makes a duplicate on demand.
        files: monthsAgo < 6 ? [{ id: documentId.replaceAll('/', '-'), name, fullFilename: name }] : [],
        reprintStatus: monthsAgo < 6 ? undefined : 'available',
      },
    ],
  };
}

/** An account's bills, newest first. Prepaid numbers get none. */
export const billsOf = (account: Account) =>
  (account.bills ??=
    account.type === 'Postpaid' && account.subscriptions.length > 0
      ? Array.from({ length: account.billedMonths }, (_, monthsAgo) => bill(account, monthsAgo))
      : []);

export const owed = ({ totalAmount, totalPaidAmount }: Bill) =>
  money(Math.max(0, totalAmount - totalPaidAmount));

/**
 * Nothing is overdue before the payment date has passed, however much is owed.
 */
export const overdue = (bill: Bill) => (Date.parse(bill.paymentDate) < Date.now() ? owed(bill) : 0);

export const sum = (amounts: number[]) => money(amounts.reduce((total, amount) => total + amount, 0));

/** Pays the oldest bills first. */
export function pay(account: Account, amount: number) {
  let left = amount;
  for (const bill of billsOf(account).toReversed()) {
    // With 40 open on the older bill and 45 on the newer, a payment of 50 covers the 40 and puts
    // 10 on the newer one. Paid bills take a part of 0.
    const part = Math.min(left, owed(bill));
    left = money(left - part);
    bill.totalPaidAmount = money(bill.totalPaidAmount + part);
    // The invoice takes over the bill's whole paid sum, which fits because each bill made here has
    // a single invoice.
    for (const invoice of bill.invoices) invoice.paidAmount = bill.totalPaidAmount;
  }
}
