import type { ReactNode } from 'react';

import { Box, ProgressBar, Row, Typography, type BoxProps } from '@/ui-kit';

interface LeftoverRowProps extends BoxProps {
  title?: string;
  /** What is left, in percent. Without it there is no bar. */
  share?: number;
  /** What is left, in words. */
  children: ReactNode;
}

/** One thing that is used up: what it is and what is left of it, in words and as a bar that empties. */
export const LeftoverRow = ({ title, share, children, ...rowProps }: LeftoverRowProps) => (
  <Row alignItems="center" gap={16} {...rowProps}>
    <Box flex={1}>
      {title ? <Typography variant="bodySmall1">{title}</Typography> : null}
      {children}
    </Box>
    <Box flex={1}>{share === undefined ? null : <ProgressBar value={share} />}</Box>
  </Row>
);
