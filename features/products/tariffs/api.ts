import {
  api,
  DEFAULT_API_STALE_TIME,
  getFrom,
  sendTo,
  topics,
  touchedBy,
  useApiMutation,
  useApiQuery,
  type ApiRequestOptions,
} from '@/core/api';
import type { DocumentLink } from '@/ui-kit';

export interface AvailableTariff {
  id: string;
  name: string;
  description?: string;
  /** In złoty. */
  changePrice?: number;
  /** The first holds the terms. */
  documents?: DocumentLink[];
}

export interface Tariff {
  name?: string;
  description?: string;
  /** "pending" while a change is under way. */
  status?: string;
  documents?: DocumentLink[];
  /** What the number may change to. */
  availableTariffs?: AvailableTariff[];
  /** "Restricted" once the number has lost its validity. */
  accountStatus?: string;
}

export interface TariffRecommendation {
  name: string;
  /** In złoty. */
  changePrice?: number;
  order?: number;
}

declare module '@/core/store/handedRecords' {
  interface HandedRecords {
    tariff: AvailableTariff;
  }
}

export const tariffKey = (msisdn: string) => [...topics.products, 'tariff', msisdn];

/** The tariff plan of a number, and the plans that it may change to. */
export const useTariffQuery = (msisdn: string, options?: ApiRequestOptions<Tariff>) =>
  useApiQuery<Tariff>(
    tariffKey(msisdn),
    getFrom(() => api`/api/v1/subscription/${msisdn}/tariff`),
    {
      enabled: msisdn !== '',
      staleTime: DEFAULT_API_STALE_TIME,
      isPending: ({ status }) => status === 'pending',
      ...options,
    },
  );

/** The plans on offer, for a number that cannot change now. */
export const useTariffRecommendationsQuery = (msisdn: string, enabled = true) =>
  useApiQuery<{ tariffs?: TariffRecommendation[] }>(
    [...topics.products, 'tariff-recommendations', msisdn],
    getFrom(() => api`/api/v1/subscription/${msisdn}/tariff/recommendations`),
    { enabled: enabled && msisdn !== '', staleTime: DEFAULT_API_STALE_TIME },
  );

export const useChangeTariffMutation = (msisdn: string) =>
  useApiMutation<{ id: string }>(
    ['change-tariff-plan', msisdn],
    sendTo('PATCH', () => api`/api/v1/subscription/${msisdn}/tariff`),
    { makesStale: touchedBy.products },
  );
