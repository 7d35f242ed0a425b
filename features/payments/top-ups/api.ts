import {
  api,
  DEFAULT_API_STALE_TIME,
  getFrom,
  sendTo,
  topics,
  touchedBy,
  useApiMutation,
  useApiQuery,
} from '@/core/api';
import { formatMsisdnWithPrefix } from '@/core/format';

/** Once, or every month. */
export type TopUpType = 'single' | 'automatic';

/** What the bill of a number can pay for. */
interface TopUpsOffer {
  topUpAllowed?: boolean;
  availableAmounts?: { amount?: number }[];
}

export const useTopUpsListQuery = (payer: string) =>
  useApiQuery<TopUpsOffer>(
    ['useTopUpsListQuery', payer],
    getFrom(() => api`/api/v1/subscription/${payer}/top-ups`),
    { enabled: payer !== '' },
  );

/** Whether a number can be topped up. */
export const useTopUpAvailabilityMutation = (payer: string) =>
  useApiMutation<{ prepaidMsisdn: string }, { available?: boolean }>(
    ['useTopUpAvailabilityMutation', payer],
    sendTo('POST', () => api`/api/v1/subscription/${payer}/top-up/availability`),
  );

export interface TopUpRequest {
  /** With the country prefix. */
  prepaidMsisdn: string;
  amount: number;
  type: TopUpType;
  /** The code that the operator may ask for. */
  otp?: string;
}

export const useTopUpActivation = (payer: string) =>
  useApiMutation<TopUpRequest, { nextTopUpDate?: string }>(
    ['useTopUpActivationMutation', payer],
    sendTo('POST', () => api`/api/v1/subscription/${payer}/top-up`),
    { makesStale: touchedBy.money },
  );

/** Ends the monthly top-up of a number. */
export const useTopUpDeactivationMutation = (payer: string) =>
  useApiMutation<{ prepaidMsisdn: string }>(
    ['useTopUpDeactivationMutation', payer],
    sendTo(
      'DELETE',
      ({ prepaidMsisdn }) => api`/api/v1/subscription/${payer}/top-up?${{ prepaidMsisdn }}`,
      () => undefined,
    ),
    { makesStale: touchedBy.money },
  );

interface SentTopUp {
  type?: string;
  /** "active" while a monthly top-up runs. */
  status?: string;
  prepaidMsisdn: string;
  amount?: number;
  createdDate?: string;
  topUpDate?: string;
}

export interface TopUp extends SentTopUp {
  /** The number whose bill pays. */
  payer: string;
}

export const useTopUpsQuery = (msisdn: string, enabled: boolean) =>
  useApiQuery<{ topUps?: SentTopUp[] }>(
    [...topics.money, 'top-ups-history', msisdn],
    getFrom(() => api`/api/v1/subscription/${formatMsisdnWithPrefix(msisdn)}/top-ups/history`),
    { enabled, staleTime: DEFAULT_API_STALE_TIME },
  );
