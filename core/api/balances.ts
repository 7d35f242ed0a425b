import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import type { ApiRequestOptions } from './client/types';
import { useApiQuery } from './client/useApiQuery';
import type { FinancialBill } from './financialDocuments';
import { topics } from './topics';
import type { PackageUsage } from './packages';

/** In złoty. */
export interface ClientBalance {
  amount?: number;
  overdueAmount?: number;
}

/** What the customer owes on all accounts together. */
export const useGetClientBalance = () =>
  useApiQuery<ClientBalance>(
    [...topics.money, 'client-balance'],
    getFrom(() => api`/api/v1/client/balance`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );

export interface ClientBillingAccountDetails {
  subscriptions?: {
    id?: string;
    msisdn: string;
    balance?: { amount?: number };
    packages?: { name?: string; usage?: PackageUsage }[];
    reloadAmount?: number;
  }[];
}

/** The numbers of one account with what is left on each. */
export const useGetClientBillingAccountDetails = (
  billAccountCode = '',
  options?: ApiRequestOptions<ClientBillingAccountDetails>,
) =>
  useApiQuery<ClientBillingAccountDetails>(
    [...topics.money, 'sso/accounts', billAccountCode],
    getFrom(() => api`/api/v1/sso/account/${billAccountCode}`),
    { ...options, enabled: billAccountCode !== '', staleTime: DEFAULT_API_STALE_TIME },
  );

export const DEFAULT_BILLS_LIMIT = 12;

export interface BillingAccountBalance {
  msisdn?: string;
  balance?: ClientBalance & {
    /** Of a prepaid account. */
    expiryDate?: string;
    inactivityFeeCharged?: boolean;
  };
  bills?: (FinancialBill & { overdueAmount?: number })[];
}

/** What is owed on one account, with its latest bills. */
export const useBillingAccountBalance = (accountId?: string, billsLimit = DEFAULT_BILLS_LIMIT) =>
  useApiQuery<BillingAccountBalance>(
    [...topics.money, 'billing-account/balance', accountId, billsLimit],
    getFrom(() => api`/api/v1/account/billing-account/${accountId ?? ''}/balance?${{ billsLimit }}`),
    { enabled: accountId !== undefined, staleTime: DEFAULT_API_STALE_TIME },
  );
