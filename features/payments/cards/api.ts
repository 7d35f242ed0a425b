import {
  api,
  DEFAULT_API_STALE_TIME,
  getFrom,
  loggingFetch,
  sendTo,
  topics,
  touchedBy,
  useApiMutation,
  useApiQuery,
  type ApiRequestOptions,
} from '@/core/api';

/** Every card is held by this payment operator. */
export const PAYMENT_OPERATOR_ID = 'BlueMedia';

export interface PaymentOperatorConsent {
  id: string;
  /** "standard" is a consent, "regulation" are terms to accept. */
  type: string;
  title: string;
  content: string;
  required?: boolean;
  documents?: { name: string; url: string }[];
}

/** What the payment operator wants to have accepted. */
export const usePaymentOperatorConsentsQuery = (operatorId: string) =>
  useApiQuery<{ consents?: PaymentOperatorConsent[] }>(
    [`payment/consents/${operatorId}`],
    getFrom(() => api`/api/v1/payment/consent/${operatorId}`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );

export interface PaymentReference {
  /** Absent when the number has no card. */
  paymentReference?: { cardNumberMask?: string; paymentHash?: string; operatorId?: string };
}

/** The card that pays for a number. */
export const usePaymentReferenceQuery = (msisdn: string) =>
  useApiQuery<PaymentReference>(
    [...topics.money, 'card', msisdn],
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
export const usePaymentReferenceMutation = (msisdn: string) =>
  useApiMutation<PaymentReferenceRequest, PaymentReferenceProcess>(
    [`subscription/${msisdn}/payment/reference/post`],
    sendTo('POST', () => api`/api/v1/payment/reference`),
    { makesStale: touchedBy.money },
  );

export interface PaymentReferenceStatus {
  /** "success" or "error" once the operation has ended. */
  status?: string;
}

/** Whatever the payment operator calls it: what does not last has ended. */
export const hasEnded = (answer?: PaymentReferenceStatus) =>
  answer?.status !== undefined && answer.status !== 'pending';

/** Asks every three seconds how a card operation stands, until it has ended. */
export const usePaymentReferenceStatusQuery = (
  processId: string | undefined,
  options?: ApiRequestOptions<PaymentReferenceStatus>,
) =>
  useApiQuery<PaymentReferenceStatus>(
    [`payment/reference/${String(processId)}`],
    getFrom(() => api`/api/v1/payment/reference/status?${{ id: processId }}`),
    {
      enabled: Boolean(processId),
      refetchInterval: (answer) => (hasEnded(answer) ? false : 3000),
      retry: true,
      ...options,
    },
  );

interface StoredCard {
  operatorId: string;
  paymentHash: string;
}

/** Takes the card from a number. */
export const useDeletePaymentCardMutation = (msisdn: string) =>
  useApiMutation<StoredCard, PaymentReferenceProcess>(
    [`subscription/${msisdn}/payment/reference/delete`],
    async (_context, { operatorId, paymentHash }, headers) =>
      loggingFetch(api`/api/v1/payment/reference?${{ operatorId, paymentHash, subscription: msisdn }}`, {
        method: 'DELETE',
        headers,
      }),
    { makesStale: touchedBy.money },
  );
