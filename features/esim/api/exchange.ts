import { api, getFrom, sendTo, useApiMutation, useApiQuery } from '@/core/api';
import { formatMsisdnWithPrefix } from '@/core/format';
import type { DocumentLink } from '@/ui-kit';

import { simCardsKey } from './simCards';

interface AvailabilityRequest {
  /** The step of the exchange that asks. */
  processType: 'customer_verification' | 'customer_authorization' | 'external_verification';
  otp?: string;
}

interface EsimAvailability {
  available?: boolean;
  /** The card of this number has been exchanged before. */
  orderExists?: boolean;
}

/** Whether the exchange of a number may go on. */
export const useESimAvailabilityMutation = (msisdn: string) =>
  useApiMutation<AvailabilityRequest, EsimAvailability>(
    ['e-sim-available', msisdn],
    sendTo('POST', () => api`/api/v1/subscription/${formatMsisdnWithPrefix(msisdn)}/e-sim/availability`),
  );

/** Where the operator lists the devices that take an eSIM. */
export const useEsimArticleLink = () =>
  useApiQuery<{ url?: string }>(
    ['esim-article-link'],
    getFrom(() => api`/api/v1/e-sim/article-link`),
  );

/** The terms of an exchange. */
export const useGetSimDocuments = (type: 'regulation') =>
  useApiQuery<Partial<DocumentLink>>(
    ['sim-documents'],
    getFrom(() => api`/api/v1/e-sim/terms?${{ type }}`),
  );

/** Accepts the terms; the documents go to the address. */
export const useSimDocumentsMutation = (msisdn: string) =>
  useApiMutation<{ msisdn: string; email: string }>(
    ['e-sim-terms', msisdn],
    sendTo('POST', () => api`/api/v1/e-sim/terms`),
  );

/** Orders the exchange. The card stops working soon after. */
export const useSimChangeMutation = (msisdn: string) =>
  useApiMutation(
    ['e-sim-change', msisdn],
    sendTo<void>('PATCH', () => api`/api/v1/subscription/${msisdn}/e-sim`),
    { makesStale: [simCardsKey] },
  );
