/*
 * Lets the customer pick a period and shows the chart for it, or a way to try again. The period
 * belongs to the parent: a press goes up through onPeriod, comes back as a prop and makes
 * useMsisdnPackages ask for the new span.
 */
import { useTranslation } from '@/core/i18n';
import { ProductType } from '@/core/products';
import { LoadProblem, SegmentedControl } from '@/ui-kit';

import { DataUsageChart } from './DataUsageChart';
import { PeriodsType } from './usagePeriods';
import { useMsisdnPackages } from './useMsisdnPackages';

interface DataUsageProps {
  period: PeriodsType;
  onPeriod: (period: PeriodsType) => void;
}

/** How much data the selected number used, and over which days. Whom the operator does not tell has nothing to choose. */
export function DataUsage({ period, onPeriod }: DataUsageProps) {
  const { t } = useTranslation('ProductTypeView');
  const usage = useMsisdnPackages(ProductType.DATA, period);
  // A refusal sets hasFailed as well, so this has to come first, or the customer would be offered
  // a retry.
  if (usage.isRefused) return null;
  return (
    <>
      <SegmentedControl
        marginBottom={24}
        items={[
          { index: PeriodsType.DAY, translation: t('Day') },
          { index: PeriodsType.WEEK, translation: t('Week') },
          { index: PeriodsType.DAYS_30, translation: t('30days') },
        ]}
        activeIndex={period}
        onSetIndex={onPeriod}
      />
      {usage.hasFailed ? (
        <LoadProblem onRetry={usage.refetch} />
      ) : (
        <DataUsageChart period={period} data={usage} />
      )}
    </>
  );
}
