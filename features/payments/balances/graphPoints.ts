import type { FinancialBill } from '@/core/api';
import { formatMonth, formatMonthShort } from '@/core/format';

import { getBillingPeriod } from '../formatters';

export interface PaymentsGraphPoint {
  /** The month under the point. */
  x: string;
  y: number;
  /** The month in full. */
  month: string;
}

/** The graph has room for so many bills. */
export const POSITIONS = 5;

/** The latest bills, oldest first. */
export function getGraphPoints(bills: readonly FinancialBill[]): PaymentsGraphPoint[] {
  return bills
    .map((bill) => ({ date: getBillingPeriod(bill).to || bill.createDate, y: bill.totalAmount }))
    .sort((a, b) => Date.parse(a.date) - Date.parse(b.date))
    .slice(-POSITIONS)
    .map(({ date, y }) => ({ x: formatMonthShort(date), y, month: formatMonth(date) }));
}
