import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom, sendTo } from './client/requests';
import { loggingFetch } from './client/loggingFetch';
import type { ApiMutationOptions, ApiRequestOptions } from './client/types';
import { useApiMutation } from './client/useApiMutation';
import { useApiQuery } from './client/useApiQuery';

export interface PaymentOperatorConsent {
  id: string;
  /** "standard" is a consent, "regulation" are terms to accept. */
  type: string;
  title: string;
  content: string;
  required?: boolean;
  documents?: { name: string; url: string }[];
}

export const usePaymentOperatorConsentsQuery = (
  operatorId: string,
  options?: ApiRequestOptions<{ consents?: PaymentOperatorConsent[] }>,
) =>
  useApiQuery<{ consents?: PaymentOperatorConsent[] }>(
    [`payment/consents/${operatorId}`],
    getFrom(() => api`/api/v1/payment/consent/${operatorId}`),
    { staleTime: DEFAULT_API_STALE_TIME, ...options },
  );

export interface PaymentReference {
  /** Absent or null when the number has no card. */
  paymentReference?: { cardNumberMask?: string; paymentHash?: string; operatorId?: string } | null;
}

/** The card that pays for a number. */
export const usePaymentReferenceQuery = (msisdn: string) =>
  useApiQuery<PaymentReference>(
    [`subscription/${msisdn}/payment/reference`],
    getFrom(() => api`/api/v1/payment/reference?${{ subscription: msisdn }}`),
    { enabled: msisdn !== '', staleTime: DEFAULT_API_STALE_TIME },
  );

export interface PaymentReferenceRequest {
  email: string;
  amount: number;
  operatorId: string;
  subscription: string;
  /** Added while paying for a product, or from the card screen. */
  processType: 'combined_activation' | 'self_added';
}

/** `url` is the payment operator's card page. */
export interface PaymentReferenceProcess {
  url?: string;
  processId?: string;
}

/** Registers a card for a number. */
export const usePaymentReferenceMutation = (
  msisdn: string,
  options?: ApiMutationOptions<PaymentReferenceRequest, PaymentReferenceProcess>,
) =>
  useApiMutation<PaymentReferenceRequest, PaymentReferenceProcess>(
    [`subscription/${msisdn}/payment/reference/post`],
    sendTo('POST', () => api`/api/v1/payment/reference`),
    options,
  );

export interface PaymentReferenceStatus {
  /** "success" or "error" once the operation has ended. */
  status?: string;
}

/** Asks every three seconds how a card operation stands, until the id is gone. */
export const usePaymentReferenceStatusQuery = (processId: string | undefined) =>
  useApiQuery<PaymentReferenceStatus>(
    [`payment/reference/${String(processId)}`],
    getFrom(() => api`/api/v1/payment/reference/status?${{ id: processId }}`),
    { enabled: Boolean(processId), refetchInterval: 3000, retry: true },
  );

interface StoredCard {
  msisdn: string;
  operatorId: string;
  paymentHash: string;
}

export const useDeletePaymentCardMutation = () =>
  useApiMutation<StoredCard, { processId?: string }>(
    [],
    async (_context, { operatorId, paymentHash, msisdn }, headers) =>
      loggingFetch(api`/api/v1/payment/reference?${{ operatorId, paymentHash, subscription: msisdn }}`, {
        method: 'DELETE',
        headers,
      }),
  );
