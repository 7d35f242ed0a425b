import { useReTheme } from '../../../theme';
import { Box } from '../../foundation';

export function InputFocusHoverRing() {
  const { AppInput } = useReTheme().components;
  return (
    <Box
      position="absolute"
      top={-8}
      right={-8}
      bottom={-8}
      left={-8}
      borderWidth={2}
      borderRadius={8}
      borderColor={AppInput.focus.outline}
      pointerEvents="none"
    />
  );
}
