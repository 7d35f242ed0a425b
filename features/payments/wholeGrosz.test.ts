/*
 * Checks the rounding to whole grosz, and that the sum is taken from the rounded amounts.
 */
import { getPayable, sumPayable, toWholeGrosz } from './wholeGrosz';

test.each([
  [12.345, 12.35],
  [20.555, 20.56],
  [1.005, 1.01],
  // What is left of 20.345 after 8: stored a little below the half.
  [20.345 - 8, 12.35],
  [0.1 + 0.2, 0.3],
  [1234567.891, 1234567.89],
  [0.004, 0],
  [1e-7, 0],
])('%p zł are asked for as %p', (amount, asked) => expect(toWholeGrosz(amount)).toBe(asked));

test('the sum is that of what is sent, to the grosz', () => {
  // Rounding comes before adding: unrounded, the positive amounts come to 45.984, which would give
  // 45.98 instead of 45.99. 0.004 rounds to 0 and drops out along with 0 and -5, and `NaN` fails
  // `amount > 0`.
  const owed = [0.1, 0.2, 12.345, 33.335, 0.004, 0, -5, NaN];
  const payable = getPayable(owed.map((amount, i) => ({ billAccountCode: String(i), amount })));
  expect(payable.map(({ billAccountCode, amount }) => [billAccountCode, amount])).toEqual([
    ['0', 0.1],
    ['1', 0.2],
    ['2', 12.35],
    ['3', 33.34],
  ]);
  expect(sumPayable(payable)).toBe(45.99);
});
