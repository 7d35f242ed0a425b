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

/** How an account stands, by its two amounts. Where more is overdue than owed, only the sum is told. */
export function getBalanceState(balance: ClientBalance): BalanceTileState {
  const [amount, overdue] = [toWholeGrosz(balance.amount ?? 0), toWholeGrosz(balance.overdueAmount ?? 0)];
  if (amount === 0) return BalanceTileState.ALL_PAID;
  if (amount < 0) return BalanceTileState.OVERPAYMENT;
  if (amount < overdue) return BalanceTileState.NONE;
  if (amount === overdue) return BalanceTileState.DELAY;
  return overdue > 0 ? BalanceTileState.INCLUDING_DELAY : BalanceTileState.INCOMING_PAYMENT;
}
