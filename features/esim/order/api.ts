import { api, getFrom, sendTo, useApiMutation, useApiQuery, type ApiRequestOptions } from '@/core/api';
import type { DocumentLink } from '@/ui-kit';

import { simCardsKey } from '../api';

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

interface EsimStatus {
  status?: 'new' | 'success' | 'error';
}

/** How far the operator is with making a profile. */
export const useGetESimStatus = (msisdn: string, options: ApiRequestOptions<EsimStatus>) =>
  useApiQuery<EsimStatus>(
    [`sim-status-${msisdn}`],
    getFrom(() => api`/api/v1/subscription/${msisdn}/e-sim/status`),
    options,
  );
