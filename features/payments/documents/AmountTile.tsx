/*
 * Lays out a list entry with its text on one side and its amount on the other, the former amount
 * struck through beneath. It only formats what it is given.
 */
import type { ReactNode } from 'react';

import { formatCurrency } from '@/core/format';
import { Column, TextWithAmount, Tile, Typography } from '@/ui-kit';

interface AmountTileProps {
  icon?: ReactNode;
  /**
   * Left out when empty, so that the children stand alone.
   */
  title?: string;
  /** Stands under the title. */
  children?: ReactNode;
  amount?: number;
  /** What the amount was before, struck through. */
  formerAmount?: number;
  /**
   * Given to the header of the tile, which holds all of the content.
   */
  onPress?: () => void;
}

/** One entry of a list with what it came to. */
export function AmountTile({ icon, title, children, amount, formerAmount, onPress }: AmountTileProps) {
  // Only an undefined `formerAmount` is hidden: 80 with a former 100 shows both, and a former 0 is
  // still drawn.
  return (
    <Tile marginBottom={8}>
      <Tile.Header leftIcon={icon} alignItems="center" onPress={onPress}>
        <TextWithAmount
          amount={
            <Column alignItems="flex-end">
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
          }
        >
          {title ? <Typography variant="bodyMedium2">{title}</Typography> : null}
          {children}
        </TextWithAmount>
      </Tile.Header>
    </Tile>
  );
}
