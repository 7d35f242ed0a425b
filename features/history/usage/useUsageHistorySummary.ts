import { useChangeContext } from '@/core/accounts';
import { readApiError, toppedUpTypes } from '@/core/api';
import {
  selectUsageHistoryDays,
  setUsageHistoryConnectionType,
  setUsageHistoryDays,
  useAppDispatch,
  useAppSelector,
  type UsageConnectionType,
  type UsageHistoryDaysRange,
} from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

import { formatSummaryPayments, formatSummaryUsage } from './usageTexts';
import { useUsageHistorySummaryQuery } from './api';

/** What the selected number used in the chosen range, and the way to each single use. */
export function useUsageHistorySummary() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { selectedMsisdnRequired, checkSelectedType } = useChangeContext();
  const days = useAppSelector(selectUsageHistoryDays);
  const { data, isLoading, error, refetch } = useUsageHistorySummaryQuery(selectedMsisdnRequired(), days);

  return {
    days,
    usageSummary: (kind: UsageConnectionType) => formatSummaryUsage(kind, data),
    paymentsSummary: (kind: UsageConnectionType) => formatSummaryPayments(kind, data),
    /** Whoever gets a bill sees the sums first, unless they are what was pressed. */
    navigateUsageDetails: (kind: UsageConnectionType, range?: UsageHistoryDaysRange, isFromSums = false) => {
      if (!isFromSums && !checkSelectedType(toppedUpTypes)) {
        navigation.navigate('UsageHistorySummaryPostpaidView');
        return;
      }
      if (range) dispatch(setUsageHistoryDays(range));
      dispatch(setUsageHistoryConnectionType(kind));
      navigation.navigate('UsageHistoryDetailsView');
    },
    /** The number lacks the service that counts its usage. */
    showInactiveUsageTile: error !== null && readApiError(error).code === 'usage_history_inactive',
    isLoading,
    error,
    hasFailed: error !== null && !data,
    refetch,
  };
}
