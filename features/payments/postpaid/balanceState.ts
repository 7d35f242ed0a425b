import type { BillingAccountBalance } from '@/core/api';

import { sumOf } from '../bills/bills';
import { getDaysOverdue } from '../bills/billCheckboxes';
import { toWholeGrosz } from '../wholeGrosz';

export const BalanceTileState = {
  ALL_PAID: 'allPaid',
  OVERPAYMENT: 'overpayment',
  INCOMING_PAYMENT: 'incomingPayment',
  NONE: 'none',
  DELAY: 'delay',
  INCLUDING_DELAY: 'includingDelay',
} as const;
export type BalanceTileState = (typeof BalanceTileState)[keyof typeof BalanceTileState];

/** What is overdue on these bills. */
export const getOverdue = (bills: NonNullable<BillingAccountBalance['bills']>) =>
  sumOf(bills, ({ overdueAmount = 0 }) => Math.max(0, overdueAmount));

/** How an account stands. */
export function getBalanceState({ balance = {}, bills = [] }: BillingAccountBalance): BalanceTileState {
  const [amount, overdue] = [toWholeGrosz(balance.amount ?? 0), toWholeGrosz(balance.overdueAmount ?? 0)];
  if (amount === 0) return BalanceTileState.ALL_PAID;
  if (amount < 0) return BalanceTileState.OVERPAYMENT;
  if (amount === overdue)
    return bills.every(({ paymentDate }) => getDaysOverdue(paymentDate) > 0)
      ? BalanceTileState.DELAY
      : BalanceTileState.INCOMING_PAYMENT;
  return amount > overdue && getOverdue(bills) > 0 ? BalanceTileState.INCLUDING_DELAY : BalanceTileState.NONE;
}
