import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import { useApiQuery } from './client/useApiQuery';

export interface ContractData {
  /** `from` is the first day of the current period. */
  billingPeriod?: { from?: string; to?: string };
  /** Without an end. */
  permanentContract?: boolean;
  isContractEnding?: boolean;
  startDate?: string;
  endDate?: string;
  activationDate?: string;
  expiryDate?: string;
  tariff?: string;
  /** Amounts as texts. */
  accountBalance?: string;
  topUpAmount?: string;
  bankAccountNumber?: string;
}

export const useGetContractDetailsQuery = (msisdn: string) =>
  useApiQuery<ContractData>(
    ['GET', 'subscription', 'contract-data', msisdn],
    getFrom(() => api`/api/v1/subscription/${msisdn}/contract-data`),
    { enabled: msisdn !== '', staleTime: DEFAULT_API_STALE_TIME },
  );
