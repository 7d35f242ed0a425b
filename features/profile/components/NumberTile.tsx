import { formatMsisdn } from '@/core/format';
import { useContacts } from '@/shell/contacts';
import {
  Column,
  DefaultServiceIconWithState,
  LeftChevronIcon,
  Row,
  Tile,
  TouchableOpacity,
  Typography,
  type TileProps,
} from '@/ui-kit';

interface NumberTileProps extends TileProps {
  msisdn: string;
  onPress?: () => void;
}

/** A number with its picture and, where the phone book knows it, its name. */
export function NumberTile({ msisdn, onPress, ...tile }: NumberTileProps) {
  const { getContactName } = useContacts();
  const name = getContactName(msisdn);
  const texts = (
    <Column flex={1}>
      <Typography variant="bodyMedium2">{name ?? formatMsisdn(msisdn)}</Typography>
      {name ? <Typography variant="bodySmall1">{formatMsisdn(msisdn)}</Typography> : null}
    </Column>
  );
  return (
    <Tile {...tile}>
      <Tile.Header alignItems="center" leftIcon={<DefaultServiceIconWithState msisdn={msisdn} />}>
        {onPress ? (
          // The picture at the left is a button of its own, and a button may hold no other.
          <TouchableOpacity style={{ flex: 1 }} onPress={onPress}>
            <Row alignItems="center" minHeight={36}>
              {texts}
              <LeftChevronIcon width={8} height={13} />
            </Row>
          </TouchableOpacity>
        ) : (
          texts
        )}
      </Tile.Header>
    </Tile>
  );
}
