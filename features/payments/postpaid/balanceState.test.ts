import { getBalanceState } from './balanceState';

const bill = (day: number, overdueAmount?: number) => ({
  paymentDate: new Date(2026, 2, day).toISOString(),
  overdueAmount,
});
const [late, ahead, undated] = [bill(1, 40), bill(20, 0), {}];

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10) });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['delay', 80, 80, [late]],
  ['delay', 80, 79.999999, []],
  ['allPaid', 0, 0, [late]],
  ['allPaid', undefined, undefined, undefined],
  ['overpayment', -25, 0, []],
  ['overpayment', -50, 80, [late]],
  ['incomingPayment', 80, 80, [late, ahead]],
  ['incomingPayment', 80, 80, [undated]],
  ['includingDelay', 150, 50, [late, ahead]],
  ['none', 150, 50, [ahead]],
  ['none', 80, 0, [ahead]],
  ['none', 50, 80, [late]],
  ['none', 80, undefined, undefined],
])('%s: %p owed, %p of it overdue, with the bills %j', (state, amount, overdueAmount, bills) => {
  expect(getBalanceState({ balance: { amount, overdueAmount }, bills })).toBe(state);
});
