/*
 * Checks the grouping of account numbers, with white space in the input, a short last group, a
 * single digit and empty text.
 */
import { formatBankAccountNumber } from './formatters';

test.each([
  ['61109010140000071219812874', '61 1090 1014 0000 0712 1981 2874'],
  ['61 10901014\t0000', '61 1090 1014 0000'],
  ['12345', '12 345'],
  ['1', '1'],
  ['', ''],
])('the bank account %p is written as %p', (number, written) => {
  expect(formatBankAccountNumber(number)).toBe(written);
});
