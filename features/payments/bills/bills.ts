import type { BillingPeriod, FinancialBill, FinancialInvoice } from '@/core/api';
import { formatMonth, formatShortMonthYear, isCurrentYear, type DateInput } from '@/core/format';

import { toWholeGrosz } from '../wholeGrosz';

/** A bill without a period of its own has that of its first invoice that knows one. */
export const getBillingPeriod = ({ billingPeriod, invoices = [] }: FinancialBill): BillingPeriod =>
  billingPeriod ??
  invoices.find((invoice) => invoice.billingPeriod?.to)?.billingPeriod ?? { from: '', to: '' };

export type NamedBill = FinancialBill & { billId: string };

/** Bills have no name of their own: their period and issue date make it, and their order where two share both. */
export function nameBills(bills: readonly FinancialBill[]): NamedBill[] {
  const alike = new Map<string, number>();
  return bills.map((bill) => {
    const { from, to } = getBillingPeriod(bill);
    const name = [from, to, bill.createDate].join(' ');
    const position = (alike.get(name) ?? 0) + 1;
    alike.set(name, position);
    return { ...bill, billId: `${name} ${position}` };
  });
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

/** The amount with its corrections; those that lower it are below zero. */
export const calculateInvoiceCorrection = ({ amount, corrections = [] }: FinancialInvoice) =>
  amount === undefined
    ? undefined
    : toWholeGrosz(corrections.reduce((sum, correction) => sum + (correction.amount ?? 0), amount));

export const isInvoicePaid = (invoice: FinancialInvoice) =>
  isCovered(calculateInvoiceCorrection(invoice), invoice.paidAmount);

/** What is left to pay of a bill. */
export const getLeftOfBill = ({ totalAmount = 0, totalPaidAmount = 0 }: FinancialBill) =>
  Math.max(0, totalAmount - totalPaidAmount);

export const getLeftOfInvoice = (invoice: FinancialInvoice) =>
  Math.max(0, (calculateInvoiceCorrection(invoice) ?? 0) - (invoice.paidAmount ?? 0));

export const sumOf = <Item>(items: readonly Item[], amountOf: (item: Item) => number) =>
  items.reduce((sum, item) => sum + amountOf(item), 0);

/** Sorts by a date; what has none comes last. */
export const newestFirst =
  <Item>(dateOf: (item: Item) => string | undefined) =>
  (one: Item, other: Item) =>
    (Date.parse(dateOf(other) ?? '') || 0) - (Date.parse(dateOf(one) ?? '') || 0);
