import {
  api,
  DEFAULT_API_STALE_TIME,
  getFrom,
  sendTo,
  touchedBy,
  useApiMutation,
  useApiQuery,
  type ApiRequestOptions,
} from '@/core/api';
import type { FormConsent } from '@/shell/forms';

export interface ProductConsent extends FormConsent {
  documentId: string;
  /** Goes back with the decision as it came. */
  consentType: string;
  type: 'standard' | 'regulation' | 'additional';
}

export interface ProductActivationInfo {
  consents?: ProductConsent[];
  activationDate?: string;
  /** The price list holds the rules. */
  priceListIncludesRegulation?: boolean;
}

export interface ProductDeactivationInfo {
  consents?: ProductConsent[];
  deactivationDate?: string;
}

/** What the customer accepts by ordering a product. */
export const useSubscriptionProductActivationInfoQuery = (
  msisdn: string,
  id: string,
  type: string,
  options?: ApiRequestOptions<ProductActivationInfo>,
) =>
  useApiQuery<ProductActivationInfo>(
    [`getSubscriptionProductActivationInfo/${msisdn}/${id}/${type}`],
    getFrom(() => api`/api/v1/subscription/${msisdn}/product/activation?${{ id, type }}`),
    { staleTime: DEFAULT_API_STALE_TIME, ...options },
  );

export const useSubscriptionProductDeactivationInfoQuery = (
  msisdn: string,
  id: string,
  type: string,
  options?: ApiRequestOptions<ProductDeactivationInfo>,
) =>
  useApiQuery<ProductDeactivationInfo>(
    [`getSubscriptionProductDeactivationInfo/${msisdn}/${id}/${type}`],
    getFrom(() => api`/api/v1/subscription/${msisdn}/product/deactivation?${{ id, type }}`),
    { staleTime: DEFAULT_API_STALE_TIME, ...options },
  );

/** How a card pays for a product. */
export interface CardParameters {
  process_type: 'activation' | 'combined_activation';
  /** A card that the operator knows already. */
  payment_reference?: string;
  /** The process in which a new card was taken. */
  process_id?: string;
  account_email: string;
}

export interface ProductChangeRequest {
  id: string;
  type: string;
  instanceId?: string;
  status: string;
  operation: 'activate' | 'deactivate';
  /** Only what was accepted. */
  consentDecisions: { decision: 'Selected'; id: string; documentId: string; type: string }[];
  parameters?: CardParameters;
}

export const useProductChangeMutation = (msisdn: string) =>
  useApiMutation<ProductChangeRequest, { deactivationDate?: string }>(
    ['useProductChangeMutation', msisdn],
    sendTo('POST', () => api`/api/v1/subscription/${msisdn}/product/change`),
    { makesStale: touchedBy.products },
  );
