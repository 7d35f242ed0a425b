/*
 * Fetches the refills of the selected number, sorts a copy newest first and groups it by month.
 */
import { useMemo } from 'react';

import { useChangeContext } from '@/core/accounts';

import { useRefillsHistoryQuery, type Refill } from './api';
import { groupByDate } from '../groupByDate';

/**
 * Compares dates as text, which follows time only while they share one format and zone. A later
 * first date gives -1, and a missing one counts as '' and goes last.
 */
const newestFirst = ({ created: one = '' }: Refill, { created: other = '' }: Refill) =>
  one < other ? 1 : -Number(one > other);

/** The refills of the selected number, month by month. */
export function useRefillsHistory() {
  const { selectedMsisdnRequired } = useChangeContext();
  const { data, isLoading, isLoadingError, refetch } = useRefillsHistoryQuery(selectedMsisdnRequired());
  const refillHistory = useMemo(
    () => groupByDate([...(data?.history ?? [])].sort(newestFirst), ({ created }) => created, 'YYYY-MM'),
    [data],
  );
  return { refillHistory, isLoading, hasFailed: isLoadingError, refetch };
}
