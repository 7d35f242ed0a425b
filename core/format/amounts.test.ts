/*
 * Pins how amounts are written for display and how typed ones are read back. The two directions
 * differ on purpose in these tables: the formatters turn '12,5' into an empty text, while
 * convertStringToNumber accepts the decimal comma.
 */
import {
  convertStringToNumber,
  formatCurrency,
  formatCurrencyInteger,
  formatDecimalNumber,
  formatPositiveNumber,
  formatShortCurrency,
} from './amounts';

// Empty text and null count as 0, but undefined, NaN and unreadable text give '' without a unit.
// 0.125 is stored exactly, so toFixed takes the upper neighbour, 0.13. For -0.001 toFixed gives
// "-0.00", and the formatter then drops the sign.
test.each([
  ['12.5', '12,50 zł'],
  [' 7 ', '7,00 zł'],
  ['', '0,00 zł'],
  [null, '0,00 zł'],
  [1234567.891, '1234567,89 zł'],
  [-3.456, '-3,46 zł'],
  // What is stored lies just below the half.
  [2.675, '2,67 zł'],
  [1.005, '1,00 zł'],
  [0.125, '0,13 zł'],
  // Equal amounts give equal texts.
  [-0.001, '0,00 zł'],
  ['12,5', ''],
  [undefined, ''],
  [NaN, ''],
])('%p is the amount "%s"', (value, text) => expect(formatCurrency(value)).toBe(text));

// Blanks go first, the no-break space included, and then just the first comma becomes a point:
// '1,2,3' turns into '1.2,3', which the pattern refuses. Number() alone would accept '1e9' and
// 'Infinity'; the pattern keeps them out.
test.each([
  ['12,50', 12.5],
  [' 1.5 ', 1.5],
  ['1 000,00', 1000],
  ['1\u00a0000', 1000],
  ['', 0],
  [undefined, 0],
  ['1,2,3', NaN],
  ['5 zł', NaN],
  ['1e9', NaN],
  ['Infinity', NaN],
])('the amount %p is read as %p', (text, amount) => {
  // toBe compares as Object.is does, so an expected NaN matches a NaN result.
  expect(convertStringToNumber(text)).toBe(amount);
});

test('other numbers', () => {
  // Halves move away from zero on both sides, because toFixed rounds the absolute value and puts
  // the sign back.
  expect([2.5, -2.5].map((value) => formatCurrencyInteger(value))).toEqual(['3 zł', '-3 zł']);
  // A whole amount loses its decimals, 12.5 keeps both. Undefined is no integer, goes to
  // formatCurrency and comes back as ''.
  expect([20, 12.5, undefined].map(formatShortCurrency)).toEqual(['20 zł', '12,50 zł', '']);
  expect(formatDecimalNumber(3, 1)).toBe('3,0');
  expect(formatPositiveNumber('-7.5')).toBe(7.5);
  // Text that is no number yields undefined, not 0, so a caller can tell the two apart.
  expect(formatPositiveNumber('abc')).toBeUndefined();
});
