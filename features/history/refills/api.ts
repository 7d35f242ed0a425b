/*
 * Describes a refill as the server sends it and asks for the refills of one number over the last
 * 12 months.
 */
import dayjs from 'dayjs';

import { api, DEFAULT_API_STALE_TIME, getFrom, topics, useApiQuery } from '@/core/api';

export interface Refill {
  created?: string;
  description?: string;
  bonus?: boolean;
  amount?: number | string;
}

interface RefillsHistory {
  history?: Refill[];
}

/**
 * Rounds a date down to its hour for the query key. At 10:05 and 10:55 the key is the same; with
 * the exact time every render would make a new key and a new request.
 */
const hourOf = (date: dayjs.Dayjs) => date.format('YYYY-MM-DD HH');

/** The refills of a year. */
export function useRefillsHistoryQuery(msisdn: string) {
  const end = dayjs();
  const start = end.subtract(12, 'month');
  return useApiQuery<RefillsHistory>(
    [...topics.money, 'refills-history', msisdn, hourOf(start), hourOf(end)],
    getFrom(
      () =>
        api`/api/v1/subscription/${msisdn}/refills/history?${{ startDate: start.toDate(), endDate: end.toDate() }}`,
    ),
    { enabled: msisdn !== '', staleTime: DEFAULT_API_STALE_TIME },
  );
}
