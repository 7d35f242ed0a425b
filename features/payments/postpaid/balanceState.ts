import type { ClientBalance } from '@/core/api';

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

/** How an account stands, or all of them together. Undefined where the operator's two amounts contradict each other. */
export function getBalanceState(balance: ClientBalance): BalanceTileState | undefined {
  const [amount, overdue] = [toWholeGrosz(balance.amount ?? 0), toWholeGrosz(balance.overdueAmount ?? 0)];
  if (overdue > Math.max(0, amount)) return undefined;
  if (amount === 0) return BalanceTileState.ALL_PAID;
  if (amount < 0) return BalanceTileState.OVERPAYMENT;
  if (overdue <= 0) return BalanceTileState.INCOMING_PAYMENT;
  return amount === overdue ? BalanceTileState.DELAY : BalanceTileState.INCLUDING_DELAY;
}
