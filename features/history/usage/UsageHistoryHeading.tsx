import { useTranslation } from '@/core/i18n';
import { selectUsageHistoryConnectionType, useAppSelector } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { DollarIcon, Row, Switch, Tile, Typography, useReTheme } from '@/ui-kit';

import { usageHistoryStartDate } from './usageTexts';
import { useUsageHistorySummary } from './useUsageHistorySummary';

interface UsageHistoryHeadingProps {
  onlyPaid: boolean;
  onSwitch: (onlyPaid: boolean) => void;
}

/** Above the days: whose usage it is, how much in all, and whether what was free is listed too. */
export function UsageHistoryHeading({ onlyPaid, onSwitch }: UsageHistoryHeadingProps) {
  const { t } = useTranslation('UsageHistoryView');
  const kind = useAppSelector(selectUsageHistoryConnectionType);
  return (
    <>
      <SelectedContextTile />
      <AccessibilityTitle variant="introText2" marginBottom={8}>
        {t(`DetailsTitle.${kind}`)}
      </AccessibilityTitle>
      <TotalDetails />
      <Tile marginBottom={24}>
        <Tile.Header alignItems="center" leftIcon={<DollarIcon size={36} />}>
          <Row flex={1} alignItems="center" justifyContent="space-between" columnGap={16}>
            <Typography variant="bodyMedium2" flexShrink={1} importantForAccessibility="no-hide-descendants">
              {t('OnlyWithPayment')}
            </Typography>
            <Switch value={onlyPaid} onSwitch={onSwitch} accessibilityLabel={t('OnlyWithPayment')} />
          </Row>
        </Tile.Header>
      </Tile>
    </>
  );
}

function TotalDetails() {
  const { t } = useTranslation('UsageHistoryView');
  const { contrastGreenTwo } = useReTheme().components.Typography;
  const kind = useAppSelector(selectUsageHistoryConnectionType);
  const { days, usageSummary } = useUsageHistorySummary();
  return (
    <Typography variant="bodyMedium1" marginBottom={16}>
      {`${t('From')} `}
      <Typography variant="bodyMedium2">{usageHistoryStartDate(days)}</Typography>
      {` ${t('To')} `}
      <Typography variant="bodyMedium2">{t('Today')}</Typography>
      {': '}
      <Typography variant="bodyMedium2" color={contrastGreenTwo}>
        {usageSummary(kind)}
      </Typography>
    </Typography>
  );
}
