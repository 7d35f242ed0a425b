/*
 * Draws a rounded track with a filled part whose width is the value in percent.
 */
import { memo } from 'react';

import { useReTheme } from '../../../theme';
import { Box, type BoxProps } from '../Box';

export interface ProgressBarProps extends BoxProps {
  /** The filled part, in percent. */
  value?: number;
}

export const ProgressBar = memo(function ProgressBar({ value, ...props }: ProgressBarProps) {
  const { progress, remaining } = useReTheme().components.ProgressBar;
  // Clamped to 0 to 100: 150 gives 100, -5 gives 0, and a missing value or NaN gives 0.
  const percent = Number.isFinite(value) ? Math.min(Math.max(value ?? 0, 0), 100) : 0;
  // A sliver has square right corners, and below 1 percent it is also lower: 0.5 gives a height of
  // 6.
  const end = percent > 2.5 ? 6 : 0;
  return (
    <Box
      width="100%"
      height={12}
      borderRadius={6}
      backgroundColor={remaining}
      justifyContent="center"
      overflow="hidden"
      {...props}
    >
      <Box
        width={`${percent}%`}
        height={percent >= 1 ? 12 : 12 * percent}
        borderRadius={6}
        borderTopRightRadius={end}
        borderBottomRightRadius={end}
        backgroundColor={progress}
      />
    </Box>
  );
});
