import type { BillingAccountBalance } from '@/core/api';

import { getBalanceState } from './balanceState';

const day = 24 * 60 * 60 * 1000;
const bill = (daysAgo?: number, overdueAmount = 0) => ({
  paymentDate: daysAgo === undefined ? undefined : new Date(Date.now() - daysAgo * day).toISOString(),
  overdueAmount,
});

test.each([
  ['includingDelay', 120, 40, [bill(5, 40), bill(-5)]],
  ['includingDelay', 150, 50, [bill(5, 50)]],
  ['none', 80, 0, [bill(-5)]],
  ['none', 80, 0, []],
  ['delay', 80, 80, [bill(5, 80), bill(35)]],
  ['delay', 80.001, 80, [bill(5, 80)]],
  ['incomingPayment', 80, 80, [bill(5, 80), bill(undefined)]],
  ['overpayment', -25, 0, [bill(5)]],
  ['allPaid', 0, 0, []],
])('%s: %p owed, %p of it overdue', (state, amount, overdueAmount, bills) => {
  const answer = { balance: { amount, overdueAmount }, bills } as unknown as BillingAccountBalance;
  expect(getBalanceState(answer)).toBe(state);
});
