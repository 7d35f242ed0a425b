/*
 * Shows connections under up to three headings: active ones held for others, pending ones and
 * active ones the customer shares. The press handler is handed down unchanged, and each tile calls
 * it with its own connection. Without a handler the tiles show the number as plain text.
 */
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import {
  Column,
  DefaultServiceIconWithState,
  LeftChevronIcon,
  Row,
  Tile,
  TouchableOpacity,
  Typography,
} from '@/ui-kit';

import { isOwnShared, type ConnectedSubscription } from '../api/connectedSubscriptions';

interface NumberTileProps {
  connection: ConnectedSubscription;
  onPress?: (connection: ConnectedSubscription) => void;
}

function NumberTile({ connection, onPress }: NumberTileProps) {
  // The donor is the number looked after, so it is shown in both modes, even where it is the
  // customer's own.
  const { donor } = connection;
  // Built once for both branches below, so that the number looks the same with or without the
  // button around it.
  const number = (
    <Typography variant="bodyMedium2" flex={1}>
      {formatMsisdn(donor)}
    </Typography>
  );
  return (
    <Tile>
      <Tile.Header alignItems="center" leftIcon={<DefaultServiceIconWithState msisdn={donor} />}>
        {onPress ? (
          // The picture at the left is a button of its own, and a button may hold no other.
          <TouchableOpacity style={{ flex: 1 }} onPress={() => onPress(connection)}>
            <Row alignItems="center" minHeight={36}>
              {number}
              <LeftChevronIcon width={8} height={13} />
            </Row>
          </TouchableOpacity>
        ) : (
          number
        )}
      </Tile.Header>
    </Tile>
  );
}

interface ConnectedNumbersProps {
  subscriptions?: ConnectedSubscription[];
  onPress?: (connection: ConnectedSubscription) => void;
}

/** Numbers that one customer looks after for another, by what the customer who reads this has to do with them. */
export function ConnectedNumbers({ subscriptions = [], onPress }: ConnectedNumbersProps) {
  const { t } = useTranslation('ManageNumbersView');
  // Only active connections are split by whose number it is. Pending ones stay together, whether
  // the customer sent the invitation or received it.
  const active = subscriptions.filter(({ status }) => status === 'active');
  const sections = [
    { title: t('ManageNumbers'), connections: active.filter((one) => !isOwnShared(one)) },
    { title: t('MsisdnPending'), connections: subscriptions.filter(({ status }) => status === 'pending') },
    { title: t('SharedNumbers'), connections: active.filter(isOwnShared) },
  ];
  // Empty sections are dropped first, as their heading would otherwise stand alone. With no
  // connections the result is an empty array and nothing is drawn. The columns come without a
  // wrapper, so the parent lays them out.
  return sections
    .filter(({ connections }) => connections.length > 0)
    .map(({ title, connections }) => (
      <Column key={title} gap={8} marginTop={24}>
        <Typography variant="bodyMedium1" accessibilityRole="header">
          {title}
        </Typography>
        {connections.map((one) => (
          <NumberTile key={`${one.donor} ${one.recipient}`} connection={one} onPress={onPress} />
        ))}
      </Column>
    ));
}
