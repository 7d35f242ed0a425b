import { useTranslation } from '@/core/i18n';
import { Column, Typography } from '@/ui-kit';

import { isOwnShared, type ConnectedSubscription } from './connectedSubscriptions';
import { NumberTile } from './NumberTile';

interface ConnectedNumbersProps {
  subscriptions?: ConnectedSubscription[];
  onPress?: (connection: ConnectedSubscription) => void;
}

/** Numbers that one customer looks after for another, by what the customer who reads this has to do with them. */
export function ConnectedNumbers({ subscriptions = [], onPress }: ConnectedNumbersProps) {
  const { t } = useTranslation('ManageNumbersView');
  const active = subscriptions.filter(({ status }) => status === 'active');
  const sections = [
    { title: t('ManageNumbers'), connections: active.filter((one) => !isOwnShared(one)) },
    { title: t('MsisdnPending'), connections: subscriptions.filter(({ status }) => status === 'pending') },
    { title: t('SharedNumbers'), connections: active.filter(isOwnShared) },
  ];
  return sections
    .filter(({ connections }) => connections.length > 0)
    .map(({ title, connections }) => (
      <Column key={title} gap={8} marginTop={24}>
        <Typography variant="bodyMedium1" accessibilityRole="header">
          {title}
        </Typography>
        {connections.map((one) => (
          <NumberTile
            key={`${one.donor} ${one.recipient}`}
            msisdn={one.donor}
            onPress={onPress && (() => onPress(one))}
          />
        ))}
      </Column>
    ));
}
