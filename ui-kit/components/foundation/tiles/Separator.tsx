/*
 * Draws a line two points high in the theme's colour, unless props override them.
 */
import { useReTheme } from '../../../theme';
import { Box, type BoxProps } from '../Box';

export const Separator = (props: BoxProps) => (
  <Box height={2} backgroundColor={useReTheme().components.Separator.background} {...props} />
);
