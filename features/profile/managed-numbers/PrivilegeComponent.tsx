/*
 * Shows the privilege and the duration of a connection as two labelled tiles.
 */
import { formatDayFullMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { accessibleGroup, CircledTickIcon, Column, Row, Tile, Typography } from '@/ui-kit';

import type { ConnectedSubscription } from '../connectedSubscriptions';

/**
 * The tick is always on: it marks what has been granted and cannot be pressed.
 */
const Block = ({ label, children }: { label: string; children: string }) => (
  <Column gap={8} {...accessibleGroup}>
    <Typography variant="bodyMedium1">{label}</Typography>
    <Tile>
      <Tile.Header>
        <Row gap={12} alignItems="center" flex={1}>
          <CircledTickIcon width={26} height={26} enabled />
          <Typography variant="bodyMedium2" flex={1}>
            {children}
          </Typography>
        </Row>
      </Tile.Header>
    </Tile>
  </Column>
);

/** What the one who looks after a number may do, and for how long. */
export function PrivilegeComponent({ privilege, period, endDate }: ConnectedSubscription) {
  const { t } = useTranslation('ManageNumbersView');
  // Used with the period '30d' only, where '2026-02-20' gives "30 dni ( do 20 lutego )". Without
  // an end date the days stand alone, and any other period reads as unlimited. A missing privilege
  // drops its block.
  const end = endDate ? t('EndData', { time: formatDayFullMonth(endDate) }) : '';
  return (
    <Column gap={24} marginTop={32}>
      {privilege ? (
        <Block label={t('Preview')}>{t(privilege === 'read' ? 'PreviewOnly' : 'Modifications')}</Block>
      ) : null}
      <Block label={t('SharingTime')}>{period === '30d' ? t('Days') + end : t('Unlimited')}</Block>
    </Column>
  );
}
