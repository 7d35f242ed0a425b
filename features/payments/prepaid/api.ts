/*
 * Loads the e-mail address of a billing account. The key is exported so that the cached answer can
 * be read elsewhere, and an empty account code keeps the query from running.
 */
import { api, DEFAULT_API_STALE_TIME, getFrom, topics, useApiQuery } from '@/core/api';

export interface AccountEmail {
  email?: string;
}

export const accountEmailKey = (billAccountCode: string) => [
  ...topics.contacts,
  'account-email',
  billAccountCode,
];

/** Where the operator writes to about an account. */
export const useAccountEmailQuery = (billAccountCode: string) =>
  useApiQuery<AccountEmail>(
    accountEmailKey(billAccountCode),
    getFrom(() => api`/api/v1/account/billing-account/${billAccountCode}/email`),
    { enabled: billAccountCode !== '', staleTime: DEFAULT_API_STALE_TIME },
  );
