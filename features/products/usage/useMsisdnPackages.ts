/*
 * Asks for the usage of one kind over a period and turns the answer into bars, a sum and a range
 * of dates. Entries without times are dropped first, so the bars, the sum and the usage agree. An
 * error counts as refusal or failure only while there is no data to show.
 */
import dayjs from 'dayjs';

import { useChangeContext } from '@/core/accounts';
import { ApiErrorKind, readApiError, usePackagesUsageQuery } from '@/core/api';
import { formatDateRange, formatDecimalNumber } from '@/core/format';
import type { ProductType } from '@/core/products';

import { hasTime, periods, PeriodsType, type Usage } from './usagePeriods';

const none: Usage[] = [];
/**
 * A missing or unreadable amount counts as 0, or it would turn the whole sum into NaN.
 */
const amountOf = ({ used }: Usage) => (Number.isFinite(Number(used)) ? Number(used) : 0);

/** What the selected number used of one kind, bar by bar and in all. */
export function useMsisdnPackages(type: ProductType, period: PeriodsType) {
  const { selectedMsisdn } = useChangeContext();
  const now = dayjs();
  const start = periods[period].getStart(now);
  const { data, error, isLoading, refetch } = usePackagesUsageQuery(
    selectedMsisdn,
    type,
    start.toISOString(),
    now.subtract(1, 'minute').toISOString(),
    period,
  );
  const { usages = none, unit = '' } = data ?? {};
  const usage = usages.filter(hasTime);
  const bars = usage.map((one) => ({ x: periods[period].getLabel(one), y: amountOf(one) }));
  // The range goes from the first entry to the last, so it relies on their order in the answer.
  const first = usage[0]?.endDate;

  return {
    usage,
    unit,
    bars,
    sumUsage: `${formatDecimalNumber(bars.reduce((sum, { y }) => sum + y, 0))} ${unit}`.trim(),
    rangeInfo:
      period === PeriodsType.DAY
        ? formatDateRange(start.toDate(), now.toDate())
        : formatDateRange(
            first ?? start.toDate(),
            (first && usage.at(-1)?.endDate) ?? now.startOf('day').toDate(),
          ),
    isLoading,
    isRefused: !data && readApiError(error).kind === ApiErrorKind.REFUSED,
    hasFailed: !data && error !== null,
    refetch,
  };
}
