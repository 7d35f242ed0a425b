/*
 * Reads the contract of a number, with its dates, tariff and balance, for one number or for a list
 * of them. Both hooks take the key from `keyOf` and the request from `readContract`, so a number
 * has the same key whichever hook asks for it, and both pass the same stale time.
 */
import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import { useApiQueries } from './client/useApiQueries';
import { useApiQuery } from './client/useApiQuery';
import { topics } from './topics';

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

/**
 * Starts with the money topic, as the answer carries a balance: a key filter on that topic matches
 * contracts too.
 */
const keyOf = (msisdn: string) => [...topics.money, 'contract-data', msisdn];
const readContract = (msisdn: string) => getFrom(() => api`/api/v1/subscription/${msisdn}/contract-data`);

export const useGetContractDetailsQuery = (msisdn: string) =>
  useApiQuery<ContractData>(keyOf(msisdn), readContract(msisdn), {
    enabled: msisdn !== '',
    staleTime: DEFAULT_API_STALE_TIME,
  });

/** The contracts of several numbers, in the same order. */
export const useContractDetailsQueries = (msisdns: readonly string[]) =>
  useApiQueries<ContractData>(
    msisdns.map((msisdn) => ({ queryKey: keyOf(msisdn), queryFn: readContract(msisdn) })),
    DEFAULT_API_STALE_TIME,
  );
