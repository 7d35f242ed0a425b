/*
 * Fetches the payments of the selected context, sorts them newest first and groups them by month
 * for the views. An optional charge type narrows the query; the default is an empty string.
 */
import { useMemo } from 'react';

import { useChangeContext } from '@/core/accounts';
import { HISTORY_MONTHS, type Payment, usePaymentHistoryQuery } from '@/core/api';

import { groupByDate } from '../groupByDate';

/**
 * A missing or unreadable date parses to NaN, which would break the comparison, so it becomes 0
 * and lands last.
 */
const timeOf = ({ paymentDate = '' }: Payment) => Date.parse(paymentDate) || 0;
const newestFirst = (one: Payment, other: Payment) => timeOf(other) - timeOf(one);

/** What was paid and charged in a year, month by month. */
export function usePaymentHistory(chargeType = '') {
  const { selectedContext } = useChangeContext();
  const { data, isLoading, isLoadingError, refetch } = usePaymentHistoryQuery(
    selectedContext,
    HISTORY_MONTHS,
    chargeType,
  );
  // Sorting works in place, so it is done on a copy and the query's own data keeps its order.
  const groupedData = useMemo(
    () => groupByDate([...(data?.history ?? [])].sort(newestFirst), (one) => one.paymentDate, 'YYYY-MM'),
    [data],
  );
  return { groupedData, isLoading, hasFailed: isLoadingError, refetch };
}
