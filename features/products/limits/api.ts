/*
 * Holds the queries and mutations behind the limit screens, one pair for special numbers and one
 * for the store, plus the lookup of a single consent. The keys of both limits start with
 * topics.products, and both mutations give touchedBy.products as what they make stale. Queries
 * about a number stay disabled until one is selected.
 */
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
import { formatApiMsisdn } from '@/core/format';
import type { ClientConsent } from '@/features/profile';

export interface PremiumRateLimit {
  description?: string;
  /** Both in złoty, for a month. */
  total?: number;
  /**
   * An absent value is shown as nothing used.
   */
  used?: number;
  /** "pending" while a change is under way. */
  status?: string;
  productId?: string;
  type?: string;
}

const premiumRateKey = (msisdn: string) => [...topics.products, 'premium-rate', msisdn];

/**
 * isPending tells the query helper which answers describe a change still under way. The same
 * status makes the details screen show its notice and counts as success when the answer to an
 * order was lost.
 */
export const useGetPremiumRate = (msisdn: string) =>
  useApiQuery<PremiumRateLimit>(
    premiumRateKey(msisdn),
    getFrom(() => api`/api/v1/subscription/${msisdn}/premium-rate`),
    { enabled: msisdn !== '', isPending: ({ status }) => status === 'pending' },
  );

/** The limits that can be ordered. */
export const useGetPremiumRateAmounts = () =>
  useApiQuery<{ amounts?: number[] }>(
    ['useGetPremiumRateAmounts'],
    getFrom(() => api`/api/v1/product/premium-rate/available-amounts`),
  );

interface PremiumRateChangeRequest {
  /**
   * Text here, although the limit is read as a number: a choice of 60 is sent as "60".
   */
  amount: string;
  productId?: string;
  status?: string;
  type?: string;
}

/**
 * Writes to the same path that useGetPremiumRate reads, with PATCH.
 */
export const useSetPremiumRate = (msisdn: string) =>
  useApiMutation<PremiumRateChangeRequest>(
    ['useSetPremiumRate', msisdn],
    sendTo('PATCH', () => api`/api/v1/subscription/${msisdn}/premium-rate`),
    { makesStale: touchedBy.products },
  );

export interface GooglePlayLimit {
  /** Both in złoty, for a month. */
  amount?: number;
  usage?: number;
  /** The consent without which nothing can be bought. */
  consentParams?: { level?: string; channel?: string; process?: string; consentType?: string };
}

const googlePlayLimitKey = (msisdn: string) => [...topics.products, 'google-play-limit', msisdn];

/**
 * The path takes the number through formatApiMsisdn, while the key keeps it as given. The mutation
 * below builds its path the same way, so the two address one resource.
 */
export const useGetGooglePlayLimitQuery = (msisdn: string) =>
  useApiQuery<GooglePlayLimit>(
    googlePlayLimitKey(msisdn),
    getFrom(() => api`/api/v1/subscription/${formatApiMsisdn(msisdn)}/partner/GP/limit`),
    { enabled: msisdn !== '' },
  );

export const usePostGooglePlayLimitMutation = (msisdn: string) =>
  useApiMutation<{ amount: number }>(
    ['POST', 'google-play-limits', msisdn],
    sendTo('POST', () => api`/api/v1/subscription/${formatApiMsisdn(msisdn)}/partner/GP/limit`),
    { makesStale: touchedBy.products },
  );

/** One consent, as the consents of the customer list it. */
export const useGetConsentQuery = (msisdn: string, params: GooglePlayLimit['consentParams'] = {}) => {
  // The defaults serve two ends: the key has a definite value in each position, and a missing
  // consentType disables the query. That is how it waits for the limit that supplies the
  // parameters. All five values that shape the request are also in the key, so different consents
  // do not share a cache entry.
  const { level = 'subscription', channel = '', process = '', consentType = '' } = params;
  return useApiQuery<ClientConsent>(
    [...topics.consents, 'single', msisdn, level, channel, process, consentType],
    getFrom(() => api`/api/v1/consent?${{ msisdn, consentType, level, channel, process }}`),
    { enabled: msisdn !== '' && consentType !== '', staleTime: DEFAULT_API_STALE_TIME },
  );
};
