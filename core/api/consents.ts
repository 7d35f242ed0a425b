/*
 * Reads the consents for signing in across both companies and posts the customer's decisions to
 * the same address. The query's stale time is a default that the caller's options can replace.
 */
import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom, sendTo } from './client/requests';
import type { ApiMutationOptions, ApiRequestOptions } from './client/types';
import { useApiMutation } from './client/useApiMutation';
import { useApiQuery } from './client/useApiQuery';

export interface Consent {
  id: string;
  documentId?: string;
  consentType?: string;
  title?: string;
  content?: string;
  required?: boolean;
}

export interface Consents {
  consents?: Consent[];
}

export interface ConsentDecision {
  id: string;
  documentId?: string;
  /** The consent's `consentType`. */
  type?: string;
  /**
   * The type has no value for a refusal, so a consent that is not given can only be left out of
   * the list.
   */
  decision: 'selected';
}

/** What a customer of both companies agrees to, to sign in to either with one account. */
export const useCrossDomainConsentsQuery = (options?: ApiRequestOptions<Consents>) =>
  useApiQuery<Consents>(
    ['cross-domain-consents'],
    getFrom(() => api`/api/v1/sso/cross-domain-login/consents`),
    { staleTime: DEFAULT_API_STALE_TIME, ...options },
  );

/**
 * Sent whole as the JSON body, as `sendTo` gets no `body` function here.
 */
interface ConsentDecisions {
  consentDecisions: ConsentDecision[];
}

/**
 * Names nothing that it makes stale, not even the consents read above; that is left to the
 * caller's `makesStale`.
 */
export const useCrossDomainConsentsMutation = (options?: ApiMutationOptions<ConsentDecisions>) =>
  useApiMutation<ConsentDecisions>(
    ['useCrossDomainConsentsMutation'],
    sendTo('POST', () => api`/api/v1/sso/cross-domain-login/consents`),
    options,
  );
