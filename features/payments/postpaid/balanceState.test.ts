import { getBalanceState } from './balanceState';

test.each([
  ['includingDelay', 150, 50],
  ['incomingPayment', 37.5, 0],
  ['incomingPayment', 80, undefined],
  ['delay', 80, 80],
  ['delay', 80, 79.999999],
  ['overpayment', -25, 0],
  ['allPaid', 0, 0],
  ['allPaid', undefined, undefined],
  [undefined, 50, 80],
  [undefined, -50, 80],
])('%s: %p owed, %p of it overdue', (state, amount, overdueAmount) => {
  expect(getBalanceState({ amount, overdueAmount })).toBe(state);
});
