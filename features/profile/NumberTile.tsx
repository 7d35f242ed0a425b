import { formatMsisdn } from '@/core/format';
import { useContacts } from '@/shell/contacts';
import { AvatarFace, DefaultServiceIconWithState, ServiceTitle, Tile, type TileProps } from '@/ui-kit';

interface NumberTileProps extends TileProps {
  msisdn: string;
  onPress?: () => void;
}

/** A number and, where the phone book knows it, its name. One that opens nothing has a plain disc for its picture. */
export function NumberTile({ msisdn, onPress, ...tile }: NumberTileProps) {
  const { getContactName } = useContacts();
  return (
    <Tile {...tile}>
      <Tile.Header
        alignItems="center"
        leftIcon={onPress ? <DefaultServiceIconWithState msisdn={msisdn} /> : <AvatarFace />}
      >
        <ServiceTitle name={getContactName(msisdn)} value={formatMsisdn(msisdn)} onOpen={onPress} />
      </Tile.Header>
    </Tile>
  );
}
