import { formatMsisdn } from '@/core/format';
import { useContacts } from '@/shell/contacts';
import { DefaultServiceIconWithState, ServiceTitle, Tile, type TileProps } from '@/ui-kit';

interface NumberTileProps extends TileProps {
  msisdn: string;
  onPress?: () => void;
}

/** A number with its picture and, where the phone book knows it, its name. */
export function NumberTile({ msisdn, onPress, ...tile }: NumberTileProps) {
  const { getContactName } = useContacts();
  return (
    <Tile {...tile}>
      <Tile.Header alignItems="center" leftIcon={<DefaultServiceIconWithState msisdn={msisdn} />}>
        <ServiceTitle name={getContactName(msisdn)} value={formatMsisdn(msisdn)} onOpen={onPress} />
      </Tile.Header>
    </Tile>
  );
}
