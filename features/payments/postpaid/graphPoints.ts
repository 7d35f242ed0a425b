import type { FinancialBill } from '@/core/api';
import { formatMonth, formatMonthShort } from '@/core/format';

import { getBillingPeriod, newestFirst } from '../bills/bills';

export interface PaymentsGraphPoint {
  /** The month under the point. */
  x: string;
  y: number;
  /** The month in full. */
  month: string;
}

/** The graph has room for so many bills. */
export const POSITIONS = 5;

/** The latest bills, oldest first. One without a date or an amount has no place. */
export function getGraphPoints(bills: readonly FinancialBill[]): PaymentsGraphPoint[] {
  return bills
    .map((bill) => ({ date: getBillingPeriod(bill).to || bill.createDate, y: bill.totalAmount }))
    .filter((point): point is { date: string; y: number } => Boolean(point.date) && point.y !== undefined)
    .sort(newestFirst(({ date }) => date))
    .slice(0, POSITIONS)
    .reverse()
    .map(({ date, y }) => ({ x: formatMonthShort(date), y, month: formatMonth(date) }));
}
