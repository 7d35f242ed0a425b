/*
 * Checks the rule for a text that arrives in one box: the slots after it, the box that gets the
 * focus next and whether the code is handed over.
 */
import { enterCode } from './enterCode';

/**
 * Writes slots as a short text with _ for an empty one: '1_34' is 1, empty, 3, 4.
 */
const slots = (code: string) => [...code].map((digit) => (digit === '_' ? '' : digit));

// A box that held 2 and now has 29 or 92 keeps the 9, wherever the cursor stood.
test.each([
  // before, box, its text, after, next box, handed over
  ['a digit', '____', 0, '1', '1___', 1, false],
  ['the last digit', '123_', 3, '4', '1234', undefined, true],
  ['a digit beside the old one', '1234', 1, '29', '1934', 2, false],
  ['a digit before the old one', '1234', 1, '92', '1934', 2, false],
  ['the same digit again', '1234', 1, '22', '1234', 2, false],
  ['the last digit replaced', '1234', 3, '45', '1235', undefined, true],
  ['a whole code in any box', '1___', 2, '9876', '9876', undefined, true],
  ['a whole code beside an old digit', '5___', 0, '51234', '1234', undefined, true],
  ['half a code', '____', 1, '89', '_89_', 3, false],
  ['a deleted digit', '12__', 1, '', '1___', 0, false],
  ['a deleted last digit', '1234', 3, '', '123_', undefined, false],
  ['a deleted digit before a filled box', '1234', 1, '', '1_34', undefined, false],
])('%s', (_name, before, box, text, after, focus, submits) => {
  expect(enterCode(slots(before), box, text)).toEqual({ slots: slots(after), focus, submits });
});
