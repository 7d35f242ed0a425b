import type { BillingAccountBalance } from '@/core/api';
import { formatCurrency } from '@/core/format';

import { getDaysOverdue } from '../bills/billCheckboxes';

export const BalanceTileState = {
  ALL_PAID: 'allPaid',
  OVERPAYMENT: 'overpayment',
  INCOMING_PAYMENT: 'incomingPayment',
  NONE: 'none',
  DELAY: 'delay',
  INCLUDING_DELAY: 'includingDelay',
} as const;
export type BalanceTileState = (typeof BalanceTileState)[keyof typeof BalanceTileState];

const isSameToTheCent = (one: number, other: number) => formatCurrency(one) === formatCurrency(other);

/** How an account stands. The first rule that holds decides. */
export function getBalanceState({ balance = {}, bills = [] }: BillingAccountBalance): BalanceTileState {
  const { amount = 0, overdueAmount = 0 } = balance;
  const isAllOverdue = isSameToTheCent(amount, overdueAmount);
  const isPastDue = bills.map(({ paymentDate }) => getDaysOverdue(paymentDate) > 0);

  if (overdueAmount > 0 && isAllOverdue && !isPastDue.includes(false)) return BalanceTileState.DELAY;
  if (amount === 0) return BalanceTileState.ALL_PAID;
  if (amount < 0) return BalanceTileState.OVERPAYMENT;
  if (isAllOverdue && isPastDue.includes(false)) return BalanceTileState.INCOMING_PAYMENT;
  if (amount > overdueAmount && bills.some((bill) => (bill.overdueAmount ?? 0) > 0)) {
    return BalanceTileState.INCLUDING_DELAY;
  }
  return BalanceTileState.NONE;
}
