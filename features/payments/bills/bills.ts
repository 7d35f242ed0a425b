import type { BillingPeriod, FinancialBill, FinancialInvoice } from '@/core/api';
import { formatMonth, formatShortMonthYear, isCurrentYear, type DateInput } from '@/core/format';

/** A bill without a period of its own has that of its first invoice that knows one. */
export const getBillingPeriod = ({ billingPeriod, invoices = [] }: FinancialBill): BillingPeriod =>
  billingPeriod ??
  invoices.find((invoice) => invoice.billingPeriod?.to)?.billingPeriod ?? { from: '', to: '' };

/** Bills have no name of their own, and two of one period may be issued on one day: their documents tell them apart. */
export function getBillId(bill: FinancialBill) {
  const { from, to } = getBillingPeriod(bill);
  return [from, to, bill.createDate, ...(bill.invoices ?? []).map(({ documentId }) => documentId)].join(' ');
}

/** The month that a bill is about, where anything tells it. */
export function getBillMonth(
  bill: FinancialBill,
  formatWithYear: (date: DateInput) => string = formatShortMonthYear,
) {
  const date = getBillingPeriod(bill).to || bill.createDate;
  return date && (isCurrentYear(date) ? formatMonth(date) : formatWithYear(date));
}

/** Undefined where the operator does not tell how much was due. */
const isCovered = (amount?: number, paidAmount = 0) =>
  amount === undefined ? undefined : paidAmount >= amount;

export const isBillPaid = ({ totalAmount, totalPaidAmount }: FinancialBill) =>
  isCovered(totalAmount, totalPaidAmount);

/** What was paid covers the invoice as it stood before corrections. */
export const isInvoicePaid = ({ amount, paidAmount }: FinancialInvoice) => isCovered(amount, paidAmount);

/** The amount with its corrections; those that lower it are below zero. */
export const calculateInvoiceCorrection = ({ amount, corrections = [] }: FinancialInvoice) =>
  amount === undefined
    ? undefined
    : corrections.reduce((sum, correction) => sum + (correction.amount ?? 0), amount);

interface Payable {
  amount?: number;
  paidAmount?: number;
}

export const getLeftToPay = ({ amount = 0, paidAmount = 0 }: Payable) => amount - paidAmount;

export const sumLeftToPay = (items: readonly Payable[]) =>
  items.reduce((sum, item) => sum + getLeftToPay(item), 0);

/** Sorts by a date; what has none comes last. */
export const newestFirst =
  <Item>(dateOf: (item: Item) => string | undefined) =>
  (one: Item, other: Item) =>
    (Date.parse(dateOf(other) ?? '') || 0) - (Date.parse(dateOf(one) ?? '') || 0);
