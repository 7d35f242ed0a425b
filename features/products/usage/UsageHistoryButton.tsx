/*
 * Shows a tile that opens the usage history with the period of the chart, or nothing for a kind
 * without a history. The keys of icons decide which kinds have one, and hasHistory narrows the
 * type accordingly.
 */
import { useTranslation } from '@/core/i18n';
import type { ProductType } from '@/core/products';
import type { UsageConnectionType } from '@/core/store';
import { useUsageHistoryNavigation } from '@/features/history';
import { CallIcon, DefaultSubscriptionIcon, MessageIcon, SimpleProductTile } from '@/ui-kit';

import type { PeriodsType } from './usagePeriods';

/**
 * satisfies makes the compiler ask for an icon for each connection type, and keeps out keys that
 * are none.
 */
const icons = {
  data: <DefaultSubscriptionIcon />,
  voice: <CallIcon />,
  sms_mms: <MessageIcon />,
} satisfies Record<UsageConnectionType, unknown>;

const hasHistory = (type: ProductType): type is UsageConnectionType => type in icons;

interface UsageHistoryButtonProps {
  type: ProductType;
  /** That of the chart. */
  period: PeriodsType;
}

/** Leads to every call, message or connection. Other kinds have no such list. */
export const UsageHistoryButton = ({ type, period }: UsageHistoryButtonProps) =>
  hasHistory(type) ? <HistoryTile kind={type} period={period} /> : null;

/**
 * A component of its own, so its hooks run only where there is a history.
 */
function HistoryTile({ kind, period }: { kind: UsageConnectionType; period: PeriodsType }) {
  const { t } = useTranslation('UsageHistoryView');
  const { onUsageHistoryPress } = useUsageHistoryNavigation();
  return (
    <SimpleProductTile
      icon={icons[kind]}
      title={t(`DetailsTitle.${kind}`)}
      onPress={() => onUsageHistoryPress(kind, period)}
    />
  );
}
