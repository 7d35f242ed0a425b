import type { ReactNode } from 'react';

import { formatCurrency } from '@/core/format';
import { Column, Row, Tile, Typography } from '@/ui-kit';

interface AmountTileProps {
  icon?: ReactNode;
  title?: string;
  /** Stands under the title. */
  children?: ReactNode;
  amount?: number;
  /** What the amount was before, struck through. */
  formerAmount?: number;
  onPress?: () => void;
}

/** One entry of a list with what it came to. */
export function AmountTile({ icon, title, children, amount, formerAmount, onPress }: AmountTileProps) {
  return (
    <Tile marginBottom={8}>
      <Tile.Header leftIcon={icon} alignItems="center" onPress={onPress}>
        <Row flex={1} flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap={16}>
          {/* The title breaks its lines; only where no room is left for it does the amount go below. */}
          <Column flexGrow={1} flexShrink={1} flexBasis={120}>
            {title ? <Typography variant="bodyMedium2">{title}</Typography> : null}
            {children}
          </Column>
          <Column alignItems="flex-end" marginLeft="auto">
            <Typography variant="bodyMedium2" fontVariant={['tabular-nums']}>
              {formatCurrency(amount)}
            </Typography>
            {formerAmount === undefined ? null : (
              <Typography
                variant="bodySmall1"
                fontVariant={['tabular-nums']}
                textDecorationLine="line-through"
              >
                {formatCurrency(formerAmount)}
              </Typography>
            )}
          </Column>
        </Row>
      </Tile.Header>
    </Tile>
  );
}
