import {
  api,
  apiAddress,
  DEFAULT_API_STALE_TIME,
  getFrom,
  loggingFetch,
  topics,
  useApiInfiniteQuery,
  useApiQuery,
} from '@/core/api';
import type { UsageHistoryDaysRange } from '@/core/store';

import { startOfRange } from './startOfRange';

/** An order can switch on the service that counts. */
const keyOf = (...rest: string[]) => [...topics.products, 'usage', ...rest];

export interface UsageHistoryEntry {
  date?: string;
  usage?: number | string;
  unit?: string;
  amount?: number | string;
  description?: string;
}

export interface UsageHistoryPage {
  history?: UsageHistoryEntry[];
  /** `next` is the rest of the next page's address after "/api"; the last page has none. */
  links?: { next?: string };
}

/** Every call, message or connection of the last 30 days, in pages. */
export const useUsageHistoryInfiniteQuery = (msisdn: string, connectionType: string) =>
  useApiInfiniteQuery<UsageHistoryPage>(
    keyOf('history', msisdn, connectionType),
    async (context, _variables, headers) => {
      const next = context?.pageParam as string | undefined;
      const address = next
        ? apiAddress(`/api${next}`)
        : api`/api/v1/subscription/${msisdn}/packages/${connectionType}/usages/history?${{ startDate: startOfRange('30'), endDate: new Date(), page: 1, limit: 50 }}`;
      return loggingFetch(address, { headers });
    },
    {
      getNextPageParam: (page) => page.links?.next,
      enabled: msisdn !== '',
      staleTime: DEFAULT_API_STALE_TIME,
    },
  );

export interface AccumulatedUsages {
  /** `connectionType` is "data", "sms_mms" or "voice". */
  usages?: { connectionType?: string; usage?: number | string; unit?: string; amount?: number }[];
}

/** Sums of the last days. */
export const useUsageHistorySummaryQuery = (msisdn: string, days: UsageHistoryDaysRange) =>
  useApiQuery<AccumulatedUsages>(
    keyOf('summary', msisdn, days),
    getFrom(
      () =>
        api`/api/v1/subscription/${msisdn}/packages/accumulated-usages?${{ startDate: startOfRange(days), endDate: new Date() }}`,
    ),
    { enabled: msisdn !== '', staleTime: DEFAULT_API_STALE_TIME },
  );
