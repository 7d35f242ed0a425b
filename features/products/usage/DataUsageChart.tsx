/*
 * Shows the sum, its dates and the bars that useMsisdnPackages has prepared. It decides which bars
 * get a label and how many are shaded, and leaves the drawing to UsageChart. The drawing is hidden
 * from a screen reader, which gets the same amounts as rows of text.
 */
import { useChangeContext } from '@/core/accounts';
import { AccountType, useGetContractDetailsQuery } from '@/core/api';
import { formatDecimalNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { ScreenReaderChart } from '@/shell/accessibility';
import { Box, SkeletonRoundedRect, Typography } from '@/ui-kit';

import { UsageChart } from './UsageChart';
import { countBeforeBillingPeriod, periods, PeriodsType } from './usagePeriods';
import type { useMsisdnPackages } from './useMsisdnPackages';

interface DataUsageChartProps {
  period: PeriodsType;
  data: ReturnType<typeof useMsisdnPackages>;
}

/** What was used, in all and bar by bar. What belongs to the last bill lies under a shade. */
export function DataUsageChart({ period, data }: DataUsageChartProps) {
  const { t } = useTranslation('ProductTypeView');
  const { isScreenReaderEnabled } = useScreenReader();
  const { selectedMsisdn = '', checkSelectedType } = useChangeContext();
  const { data: contract } = useGetContractDetailsQuery(selectedMsisdn);
  // bars and usage have the same length and order, so one position finds the amount in one and the
  // date in the other.
  const { bars, usage, unit, sumUsage, rangeInfo, isLoading } = data;

  if (isLoading) return <SkeletonRoundedRect height={376} width="100%" />;
  // Without bars the sum is left out too, not shown as zero. UsageChart relies on this, as it
  // divides by the number of bars.
  if (bars.length === 0) return null;

  const { describe, hasLabel } = periods[period];
  const billingStart = contract?.billingPeriod?.from;
  const hasShade = period !== PeriodsType.DAY && checkSelectedType([AccountType.POSTPAID]);
  // Nothing is shaded until the contract has told a start. With bars for 10 to 13 March and a
  // period from 12 March, the count is 2.
  const shaded = hasShade && billingStart ? countBeforeBillingPeriod(usage, billingStart) : 0;
  return (
    <Box marginBottom={24}>
      <Box importantForAccessibility="yes">
        <Typography variant="bodyMedium1">{t('Sum')}</Typography>
        <Typography variant="headline2" fontVariant={['tabular-nums']}>
          {sumUsage}
        </Typography>
        <Typography variant="bodySmall1">{rangeInfo}</Typography>
      </Box>
      <UsageChart
        bars={bars.map(({ x, y }, position) => ({ y, label: hasLabel(x, position, bars.length) ? x : '' }))}
        shaded={shaded}
      />
      {shaded > 0 && (
        <Typography variant="bodySmall1" marginTop={8}>
          {t('Shade')}
        </Typography>
      )}
      {isScreenReaderEnabled && (
        <ScreenReaderChart
          hint={t('accessible:Chart.Hint')}
          rows={usage.map(
            ({ startDate }, position) =>
              `${describe(startDate)}, ${formatDecimalNumber(bars[position]?.y)} ${unit}`,
          )}
        />
      )}
    </Box>
  );
}
