/**
 * Judges a new e-password against a fixed set of rules. checkEPasswordRequirements answers each
 * rule separately, and validateEPassword calls it and reduces the answers to one error, the first
 * in a fixed order. Both work on the trimmed text, and neither hands that trimmed text back. The
 * members of the union are the possible errors, so a new rule needs a field in the first function,
 * a member here and a place in the order.
 */
export type EPasswordRuleError =
  | 'length_incorrect'
  | 'polish_letters_not_allowed'
  | 'missing_digit'
  | 'missing_uppercase'
  | 'missing_lowercase'
  | 'invalid_special_characters'
  | 'too_many_special_characters';

/** Which requirements a new e-password meets. */
export function checkEPasswordRequirements(text: string) {
  // Blanks at the ends count neither towards the length nor as forbidden characters; a blank
  // inside fails validSpecialChars.
  const password = text.trim();
  return {
    length: password.length >= 8 && password.length <= 12,
    hasDigit: /[0-9]/.test(password),
    hasUppercase: /[A-Z]/.test(password),
    hasLowercase: /[a-z]/.test(password),
    noPolishLetters: !/[ąćęłńóśźż]/i.test(password),
    validSpecialChars: /^[A-Za-z0-9!()=+:,.]*$/.test(password),
    maxSpecialChars: password.replace(/[^!()=+:,.]/g, '').length <= 3,
  };
}

/** The first rule that a new e-password breaks, null when it keeps them all. */
export function validateEPassword(text: string): EPasswordRuleError | null {
  const met = checkEPasswordRequirements(text);
  // Length comes before all else: 'Abcdeł1' has 7 characters and also a Polish letter, yet is
  // reported for its length. An empty text ends here, too.
  if (!met.length) return 'length_incorrect';
  // Must stay ahead of the check for special characters. A letter such as ł is outside that
  // allowed set as well, and would otherwise be reported as an invalid special character.
  if (!met.noPolishLetters) return 'polish_letters_not_allowed';
  if (!met.hasDigit) return 'missing_digit';
  if (!met.hasUppercase) return 'missing_uppercase';
  if (!met.hasLowercase) return 'missing_lowercase';
  if (!met.validSpecialChars) return 'invalid_special_characters';
  // Reached when all characters are allowed, so just their number is left to judge: 'Abc1!!!!' has
  // four special ones, one more than permitted.
  return met.maxSpecialChars ? null : 'too_many_special_characters';
}
