import type { ReactNode } from 'react';

import { Column, Row, Typography } from '../../foundation';

export interface TextWithAmountProps {
  amount?: string;
  children: ReactNode;
}

/** The amount stands at the end of the line, or below the text where large letters leave no room for both. */
export const TextWithAmount = ({ amount, children }: TextWithAmountProps) => (
  <Row flex={1} flexWrap="wrap" alignItems="center" columnGap={16}>
    <Column flexGrow={1} flexShrink={1} justifyContent="center" minHeight={36} gap={2}>
      {children}
    </Column>
    {amount ? <Typography variant="bodyMedium2">{amount}</Typography> : null}
  </Row>
);
