/*
 * Sorts connections into three sections, active ones held for others, pending ones and active ones
 * the customer shares, and shows them in one long list. The sections are flattened before
 * rendering, so the list gets plain rows and a heading travels with the first row of its section.
 * A connection with a status other than active or pending is not shown.
 */
import type { ReactElement } from 'react';

import { useTranslation } from '@/core/i18n';
import { ScrollContainer, Typography } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { isOwnShared, type ConnectedSubscription } from './connectedSubscriptions';
import { NumberTile } from './NumberTile';

interface ConnectedNumbersProps {
  /** Stands above the numbers. */
  children: ReactElement;
  subscriptions?: ConnectedSubscription[];
  /**
   * Left out, it leaves each tile without a press handler, and the tile then shows its plain disc.
   */
  onPress?: (connection: ConnectedSubscription) => void;
}

/**
 * Numbers that one customer looks after for another, by what the customer who reads this has to do with them. They fill
 * the screen.
 */
export function ConnectedNumbers({ children, subscriptions = [], onPress }: ConnectedNumbersProps) {
  const { t } = useTranslation('ManageNumbersView');
  const active = subscriptions.filter(({ status }) => status === 'active');
  const sections = [
    { title: t('ManageNumbers'), connections: active.filter((one) => !isOwnShared(one)) },
    { title: t('MsisdnPending'), connections: subscriptions.filter(({ status }) => status === 'pending') },
    { title: t('SharedNumbers'), connections: active.filter(isOwnShared) },
  ];
  // An empty section yields no row and so no heading. Two managed numbers, none pending and one
  // shared give three rows, titled ManageNumbers, nothing, SharedNumbers.
  const rows = sections.flatMap(({ title, connections }) =>
    connections.map((connection, position) => ({ connection, title: position === 0 ? title : undefined })),
  );
  return (
    <ScrollContainer noScroll>
      <LongList
        data={rows}
        // Between two numbers of one customer there are both modes.
        keyExtractor={({ connection: { donor, recipient, mode } }) => `${donor} ${recipient} ${mode}`}
        renderItem={({ item: { connection, title } }) => (
          <>
            {title ? (
              <Typography variant="bodyMedium1" accessibilityRole="header" marginTop={24}>
                {title}
              </Typography>
            ) : null}
            <NumberTile
              msisdn={connection.donor}
              marginTop={8}
              onPress={onPress && (() => onPress(connection))}
            />
          </>
        )}
        ListHeaderComponent={children}
      />
    </ScrollContainer>
  );
}
