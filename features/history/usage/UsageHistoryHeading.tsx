/*
 * Stands above the list of days and shows the selected number, the title of the kind, the total
 * for the range, and a switch for paid usage only. The switch keeps no state here: its value comes
 * from the screen and each change is handed back to it. The total comes from the summary hook and
 * not from the listed days.
 */
import { useTranslation } from '@/core/i18n';
import type { UsageConnectionType } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { DollarIcon, Row, Switch, Tile, Typography, useReTheme } from '@/ui-kit';

import { usageHistoryStartDate } from './usageTexts';
import { useUsageHistorySummary } from './useUsageHistorySummary';

/**
 * The screen owns onlyPaid, because the same value also filters its list.
 */
interface UsageHistoryHeadingProps {
  kind: UsageConnectionType;
  onlyPaid: boolean;
  onSwitch: (onlyPaid: boolean) => void;
}

/** Above the days: whose usage it is, how much in all, and whether what was free is listed too. */
export function UsageHistoryHeading({ kind, onlyPaid, onSwitch }: UsageHistoryHeadingProps) {
  // The switch carries the text as its own label, so the visible text is hidden from the screen
  // reader on Android and is not read twice.
  const { t } = useTranslation('UsageHistoryView');
  return (
    <>
      <SelectedContextTile />
      <AccessibilityTitle variant="introText2" marginBottom={8}>
        {t(`DetailsTitle.${kind}`)}
      </AccessibilityTitle>
      <TotalDetails kind={kind} />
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

/**
 * Gets only the kind, so flipping the switch does not change the total shown.
 */
function TotalDetails({ kind }: Pick<UsageHistoryHeadingProps, 'kind'>) {
  const { t } = useTranslation('UsageHistoryView');
  const { contrastGreenTwo } = useReTheme().components.Typography;
  const { days, usageSummary } = useUsageHistorySummary();
  // The spaces stand inside strings because JSX drops white space around line breaks, and the
  // words would run together.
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
