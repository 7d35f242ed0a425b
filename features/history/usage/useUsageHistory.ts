import { useMemo } from 'react';

import { useChangeContext } from '@/core/accounts';
import { selectUsageHistoryDays, useAppSelector, type UsageConnectionType } from '@/core/store';

import { useAccessCheck } from './useAccessCheck';
import { filterUsage, isInRange } from './usageTexts';
import { useUsageHistoryInfiniteQuery } from './api';

/** Each single use of a kind in the chosen range. The operator sends a month in pages, whatever the range. */
export function useUsageHistory(kind: UsageConnectionType, onlyPaid = false) {
  const { selectedMsisdnRequired } = useChangeContext();
  const selectedDay = useAppSelector(selectUsageHistoryDays);
  const query = useUsageHistoryInfiniteQuery(selectedMsisdnRequired(), kind);
  const { data, error, isLoading, hasNextPage, isFetching, isFetchingNextPage, fetchNextPage } = query;
  useAccessCheck(error);

  const pages = data?.pages;
  const usage = useMemo(
    () => filterUsage(selectedDay, pages ?? [], onlyPaid),
    [selectedDay, pages, onlyPaid],
  );
  const oldest = pages?.at(-1)?.history?.at(-1)?.date;
  /** Whether the next page may still hold something of the range. */
  const hasMore = hasNextPage && oldest !== undefined && isInRange(selectedDay, oldest);
  const hasPageFailed = query.isFetchNextPageError && !isFetching;
  return {
    usage,
    canGoOn: hasMore && !isFetching && !hasPageFailed,
    isComing: isLoading || (isFetching && hasMore),
    hasFailed: hasPageFailed || (error !== null && !data),
    retry: () => void (data ? fetchNextPage() : query.refetch()),
    fetchNextPage: () => {
      if (hasNextPage && !isFetchingNextPage && !hasPageFailed) void fetchNextPage();
    },
  };
}
