import type { ClientBalance } from '@/core/api';

const inGrosz = (amount = 0) => Math.round(amount * 100);

/** How the customer's bills stand, all together. Undefined where the operator's two amounts contradict each other. */
export function getOwedState(balance: ClientBalance) {
  const [amount, overdue] = [inGrosz(balance.amount), inGrosz(balance.overdueAmount)];
  if (amount <= 0 || overdue < 0) return 'none';
  if (overdue === 0) return 'incomingPayment';
  if (amount === overdue) return 'delay';
  return amount > overdue ? 'includingDelay' : undefined;
}
