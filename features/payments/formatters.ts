import type { BillingPeriod, FinancialBill } from '@/core/api';
import { formatMonth, formatShortMonthYear, isCurrentYear } from '@/core/format';

const decimal = /^[+-]?(\d+\.?\d*|\.\d+)$/;

/** Reads an amount as it is typed, with a comma or a point. An empty field is 0, anything else not a number. */
export function convertStringToNumber(text?: string | null) {
  const amount = (text ?? '').trim().replace(',', '.');
  return amount === '' || decimal.test(amount) ? Number(amount) : NaN;
}

/** Two digits and then groups of four. */
export const formatBankAccountNumber = (number: string) =>
  number
    .replace(/\s/g, '')
    .replace(/^(..)(.*)/, (_all, first: string, rest: string) =>
      [first, ...(rest.match(/.{1,4}/g) ?? [])].join(' '),
    );

/** A bill without a period of its own has that of its first invoice that knows one. */
export const getBillingPeriod = ({ billingPeriod, invoices = [] }: FinancialBill): BillingPeriod =>
  billingPeriod ??
  invoices.find((invoice) => invoice.billingPeriod?.to)?.billingPeriod ?? { from: '', to: '' };

/** Bills have no name of their own, and two of one period may be issued on one day: their documents tell them apart. */
export function getBillId(bill: FinancialBill) {
  const { from, to } = getBillingPeriod(bill);
  return [from, to, bill.createDate, ...(bill.invoices ?? []).map(({ documentId }) => documentId)].join(' ');
}

/** The month that a bill is about. */
export function getBillMonth(bill: FinancialBill) {
  const date = getBillingPeriod(bill).to || bill.createDate;
  return isCurrentYear(date) ? formatMonth(date) : formatShortMonthYear(date);
}

interface Payable {
  amount: number;
  paidAmount?: number;
}

export const getLeftToPay = ({ amount, paidAmount = 0 }: Payable) => amount - paidAmount;

export const sumLeftToPay = (items: readonly Payable[]) =>
  items.reduce((sum, item) => sum + getLeftToPay(item), 0);
