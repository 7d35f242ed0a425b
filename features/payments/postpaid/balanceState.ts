/*
 * Places a balance in one of six states by comparing its total with the overdue part. Both go
 * through toWholeGrosz first, and a missing one counts as 0.
 */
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

/** How an account stands, or all of them together. "None" where the operator's two amounts contradict each other. */
export function getBalanceState(balance: ClientBalance): BalanceTileState {
  const [amount, overdue] = [toWholeGrosz(balance.amount ?? 0), toWholeGrosz(balance.overdueAmount ?? 0)];
  // The sign of the total is settled before the overdue amount is looked at, so -50 with 80
  // overdue is an overpayment and not a contradiction.
  if (amount === 0) return BalanceTileState.ALL_PAID;
  if (amount < 0) return BalanceTileState.OVERPAYMENT;
  if (overdue < 0 || overdue > amount) return BalanceTileState.NONE;
  if (overdue === amount) return BalanceTileState.DELAY;
  return overdue === 0 ? BalanceTileState.INCOMING_PAYMENT : BalanceTileState.INCLUDING_DELAY;
}
