/*
 * Draws a frame six units outside the parent it is placed in; it takes no touches, so presses
 * still reach the field.
 */
import { useReTheme } from '../../../theme';
import { Box } from '../../foundation';

export function InputFocusHoverRing() {
  const { AppInput } = useReTheme().components;
  return (
    <Box
      position="absolute"
      // Further out it would cross the label.
      top={-6}
      right={-6}
      bottom={-6}
      left={-6}
      borderWidth={2}
      borderRadius={8}
      borderColor={AppInput.focus.outline}
      pointerEvents="none"
    />
  );
}
