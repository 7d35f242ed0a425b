/*
 * Chooses a field's colours; being disabled outranks being invalid.
 */
import type { InputTokens } from '../../../theme';

export function getInputTheme(tokens: InputTokens, invalid?: boolean, disabled?: boolean) {
  if (disabled) return tokens.disabled;
  return invalid ? tokens.invalid : tokens;
}
