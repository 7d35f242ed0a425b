/*
 * Turns the theme's input tokens into styles for the boxes of a code: a full base `box`, and
 * partial overrides for the invalid, disabled and focused states to lay over it.
 */
import { colorValues, type InputTokens } from '../../../theme';
import { textVariants } from '../../../theme/textVariants';

export const multiInputStyles = ({ outline, color, invalid, focus }: InputTokens) => ({
  box: {
    borderWidth: 2,
    borderRadius: 4,
    borderColor: colorValues[outline],
    ...textVariants.bodyMedium1,
    color: colorValues[color],
  },
  invalid: { borderColor: colorValues[invalid.outline] },
  disabled: { borderColor: colorValues.greyTwo, color: colorValues.greyTwo },
  focus: { backgroundColor: colorValues[focus.color], borderColor: colorValues[focus.outline] },
});
