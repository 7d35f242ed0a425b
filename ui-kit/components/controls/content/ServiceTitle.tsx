import { LeftChevronIcon } from '../../../icons';
import { Row, TouchableOpacity, Typography } from '../../foundation';
import { TextWithAmount } from './TextWithAmount';

export interface ServiceTitleProps {
  /** What the customer calls it. */
  name?: string;
  /** The number or the id, as it is written. */
  value: string;
  amount?: string;
  /** Absent where there is nothing to open yet. */
  onOpen?: () => void;
  isSmall?: boolean;
}

/**
 * A number or an agreement in the header of a tile, under the name that the customer knows it by. It is pressed by
 * itself: the picture at its left is a button of its own, and a button may hold no other.
 */
export function ServiceTitle({ name, value, amount, onOpen, isSmall }: ServiceTitleProps) {
  const texts = (
    <Row flex={1} alignItems="center" gap={16}>
      <TextWithAmount amount={amount}>
        <Typography variant={isSmall ? 'bodySmall2' : 'bodyMedium2'}>{name || value}</Typography>
        {name ? <Typography variant="bodySmall1">{value}</Typography> : null}
      </TextWithAmount>
      {onOpen ? <LeftChevronIcon width={8} height={13} /> : null}
    </Row>
  );
  if (!onOpen) return texts;
  return (
    <TouchableOpacity onPress={onOpen} style={{ flex: 1 }}>
      {texts}
    </TouchableOpacity>
  );
}
