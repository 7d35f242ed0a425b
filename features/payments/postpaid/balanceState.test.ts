/*
 * Checks which state comes out for pairs of total and overdue amounts, among them two that differ
 * by a tiny fraction and two that are undefined.
 */
import { getBalanceState } from './balanceState';

test.each([
  ['delay', 80, 80],
  ['delay', 80, 79.999999],
  ['allPaid', 0, 0],
  ['allPaid', undefined, undefined],
  ['overpayment', -25, 0],
  ['overpayment', -50, 80],
  ['incomingPayment', 80, 0],
  ['incomingPayment', 80, undefined],
  ['includingDelay', 150, 50],
  ['none', 50, 80],
  ['none', 80, -5],
])('%s: %p owed, %p of it overdue', (state, amount, overdueAmount) => {
  expect(getBalanceState({ amount, overdueAmount })).toBe(state);
});
