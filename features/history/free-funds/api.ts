import { api, DEFAULT_API_STALE_TIME, getFrom, useApiQuery } from '@/core/api';

export interface FreeFundsContent {
  title: string;
  content: string;
  contentItem?: { order: number; content: string }[];
  optionsTitle: string;
  /** `content` may hold links as HTML. */
  options: { order: number; title: string; content: string }[];
}

/** What can be done with money left on the account of a number. */
export const useFreeFundsQuery = (msisdn = '') =>
  useApiQuery<Partial<FreeFundsContent>>(
    [`useFreeFundsQuery/${msisdn}`],
    getFrom(() => api`/api/v1/subscription/${msisdn}/refund/available-forms`),
    { enabled: msisdn !== '', staleTime: DEFAULT_API_STALE_TIME },
  );
