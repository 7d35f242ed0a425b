import type { ReactNode } from 'react';

import { LeftChevronIcon } from '../../../icons';
import { Row, Tile, TouchableOpacity, Typography } from '../../foundation';
import { DefaultServiceIconWithState } from '../avatar/DefaultServiceIconWithState';
import { TextWithAmount } from './TextWithAmount';

export interface ServiceTileProps {
  /** The number or the id of the agreement: its picture is made from it. */
  id: string;
  /** What the customer calls it. */
  name?: string;
  /** The number or the id, as it is written. */
  value: string;
  amount?: string;
  /** Absent where there is nothing to open yet. */
  onOpen?: () => void;
  children?: ReactNode;
}

/** A number or an agreement under the name that the customer knows it by. */
export function ServiceTile({ id, name, value, amount, onOpen, children }: ServiceTileProps) {
  const texts = (
    <Row flex={1} alignItems="center" gap={16}>
      <TextWithAmount amount={amount}>
        <Typography variant={name || onOpen ? 'bodyMedium2' : 'bodySmall2'}>{name || value}</Typography>
        {name ? <Typography variant="bodySmall1">{value}</Typography> : null}
      </TextWithAmount>
      {onOpen ? <LeftChevronIcon width={8} height={13} /> : null}
    </Row>
  );
  return (
    <Tile skipRadius>
      <Tile.Header alignItems="center" leftIcon={<DefaultServiceIconWithState msisdn={id} />}>
        {onOpen ? (
          // The picture at the left is a button of its own, and a button may hold no other.
          <TouchableOpacity onPress={onOpen} style={{ flex: 1 }}>
            {texts}
          </TouchableOpacity>
        ) : (
          texts
        )}
      </Tile.Header>
      {children ? <Tile.Body>{children}</Tile.Body> : null}
    </Tile>
  );
}
