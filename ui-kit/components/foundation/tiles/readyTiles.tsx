/*
 * Offers ready-made tiles that consist of a header alone. They hand their content to `Tile.Header`
 * as a direct child of `Tile`, where the tile looks for it, and leave pressing and the chevron to
 * the header. Having no body, they draw no line.
 */
import { memo, type ReactNode } from 'react';

import { CardIcon } from '../../../icons';
import { Column, Row } from '../Box';
import { Tile, type TileProps } from './Tile';
import { Typography } from '../text/Typography';

export interface SimpleTileProps extends TileProps {
  icon?: ReactNode;
  onPress?: () => void;
  /**
   * Off unless asked for; a `skipRadius` from the caller still wins over it.
   */
  border?: boolean;
}

export function SimpleTile({ icon, onPress, border = false, children, ...props }: SimpleTileProps) {
  // The column may shrink below the width of its content, so a long text wraps instead of pushing
  // the chevron out.
  return (
    <Tile skipRadius={!border} {...props}>
      <Tile.Header onPress={onPress} leftIcon={icon} alignItems="center">
        <Row flex={1} alignItems="center">
          <Column marginRight={16} justifyContent="center" flexShrink={1} minWidth={0}>
            {children}
          </Column>
        </Row>
      </Tile.Header>
    </Tile>
  );
}

interface SimpleProductTileProps {
  title: string;
  icon?: ReactNode;
  onPress?: () => void;
}

/**
 * `memo` spares a new drawing only if the caller keeps the same `icon` element and `onPress`
 * function between renders.
 */
export const SimpleProductTile = memo(function SimpleProductTile({
  title,
  icon,
  onPress,
}: SimpleProductTileProps) {
  return (
    <SimpleTile border marginBottom={16} icon={icon} onPress={onPress}>
      <Typography variant="bodyMedium2">{title}</Typography>
    </SimpleTile>
  );
});

export interface BankCardTileProps extends TileProps {
  /** The digits that may be shown. */
  cardNumber: string;
  onPress?: () => void;
}

/**
 * Framed by default, unlike `SimpleTile`. The number is printed as it comes, '0101' as '••••
 * 0101', so shortening it is the caller's part.
 */
export function BankCardTile({ cardNumber, onPress, ...props }: BankCardTileProps) {
  return (
    <Tile {...props}>
      <Tile.Header onPress={onPress}>
        <Row flex={1} alignItems="center">
          <CardIcon width={34} height={36} marginRight={18} />
          <Column marginRight={16} justifyContent="center">
            <Typography variant="bodyMedium1">{`•••• ${cardNumber}`}</Typography>
          </Column>
        </Row>
      </Tile.Header>
    </Tile>
  );
}
