/*
 * Pins the form validators and the rules for an e-password. Mind the opposite senses: the
 * validators answer true for wrong input, whereas checkEPasswordRequirements answers true for a
 * rule that is met, and validateEPassword returns null when nothing is broken.
 */
import { checkEPasswordRequirements, validateEPassword } from './ePassword';
import { validatePassword, validatePesel, validatePhoneNumber } from './validators';

// Blanks at the ends are trimmed, those inside are not, so '600 100 200' is wrong until it has
// been cleaned. A password may have 30 characters but not 31, and one of blanks alone is empty
// after trimming.
test.each([
  [validatePhoneNumber, ' 600100200 ', false],
  [validatePhoneNumber, '60010020', true],
  [validatePhoneNumber, '600 100 200', true],
  [validatePhoneNumber, '+48600100200', true],
  [validatePesel, '12345678901', false],
  [validatePesel, '1234567890', true],
  [validatePassword, 'a'.repeat(30), false],
  [validatePassword, 'a'.repeat(31), true],
  [validatePassword, 'a-b', true],
  [validatePassword, '   ', true],
])('%p finds %p wrong: %p', (validate, text, wrong) => expect(validate(text)).toBe(wrong));

// Several rows break more than one rule, and the order of the checks decides which is told.
// 'Abcdeł1' is too short and has a Polish letter; 'Abcdefł1' is long enough, so the letter is
// named, ahead of the special characters that it fails as well.
test.each([
  ['Abcdefg1', null],
  ['  Abcdefg1  ', null],
  ['Abcdeł1', 'length_incorrect'],
  ['Abcdefł1', 'polish_letters_not_allowed'],
  ['Abcdefgh', 'missing_digit'],
  ['abcdefg1', 'missing_uppercase'],
  ['ABCDEFG1', 'missing_lowercase'],
  ['Abcdefg1#', 'invalid_special_characters'],
  ['Abc1!!!!', 'too_many_special_characters'],
])('the e-password "%s" breaks the rule %p', (text, rule) => expect(validateEPassword(text)).toBe(rule));

test('an empty e-password still meets the rules about what must not be in it', () => {
  // The whole record is compared, so a further requirement has to be entered here, too.
  expect(checkEPasswordRequirements('')).toEqual({
    length: false,
    hasDigit: false,
    hasUppercase: false,
    hasLowercase: false,
    noPolishLetters: true,
    validSpecialChars: true,
    maxSpecialChars: true,
  });
});
