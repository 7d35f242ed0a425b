import type { ReactNode } from 'react';

import { Box, Column, Row, Typography, withText } from '../../foundation';

export interface TextWithAmountProps {
  amount?: ReactNode;
  children: ReactNode;
}

/**
 * The amount stands at the end of the line, or below the text where large letters leave no room for both. It shrinks, too:
 * on a phone the only one in such a line that grows and shrinks would start without any width.
 */
export const TextWithAmount = ({ amount, children }: TextWithAmountProps) => (
  <Row flex={1} flexWrap="wrap" alignItems="center" columnGap={16}>
    <Column flexGrow={1} flexShrink={1} flexBasis={withText(104)}>
      {children}
    </Column>
    {amount ? (
      <Box marginLeft="auto" flexShrink={1}>
        {typeof amount === 'string' ? (
          <Typography variant="bodyMedium2" fontVariant={['tabular-nums']}>
            {amount}
          </Typography>
        ) : (
          amount
        )}
      </Box>
    ) : null}
  </Row>
);
