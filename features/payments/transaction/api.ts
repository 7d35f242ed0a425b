/*
 * Describes the requests of a payment and their answers: the methods, the fee of an operator, the
 * start of a transaction and its status. Methods and fees share the default stale time. The status
 * takes its options from the caller, because one asks repeatedly and another only on demand.
 */
import {
  api,
  apiAddress,
  DEFAULT_API_STALE_TIME,
  getFrom,
  sendTo,
  useApiMutation,
  useApiQuery,
  type ApiRequestOptions,
} from '@/core/api';

import type { PaymentDetail } from '../PaymentDetail';

export interface PaymentMethod {
  name: string;
  /**
   * The operator for a single amount and the one for several bills come with descriptions of their
   * own; `getOperator` picks the matching pair.
   */
  singlePaymentOperatorId?: string;
  multiplePaymentOperatorId?: string;
  singleOperatorDescription?: string;
  multipleOperatorDescription?: string;
  hasPercentageCommission?: boolean;
  /** Per cent, or złoty. */
  commissionAmount?: number;
}

/** The path depends on the payment gateway in use. */
export const usePaymentMethodsQuery = (path: string) =>
  useApiQuery<{ paymentMethods?: PaymentMethod[] }>(
    ['payment/methods', path],
    getFrom(() => apiAddress(path)),
    { staleTime: DEFAULT_API_STALE_TIME },
  );

export interface PaymentTransactionRequest {
  operatorId: string;
  items: readonly PaymentDetail[];
}

/** `url` is the payment page. */
export interface PaymentTransaction {
  url?: string;
  transactionId?: string;
}

/**
 * Only the account code and the amount of each item are sent; its other fields, such as `bills`,
 * stay in the app.
 */
export const usePaymentTransactionMutation = () =>
  useApiMutation<PaymentTransactionRequest, PaymentTransaction>(
    ['payment/transaction'],
    sendTo(
      'POST',
      () => api`/api/v1/payment/transaction`,
      ({ operatorId, items }) => ({
        operatorId,
        items: items.map(({ billAccountCode, amount }) => ({ billAccountCode, amount })),
      }),
    ),
  );

/** The fee of an amount is the fixed part and amount × percentage. */
export interface PaymentTransactionFee {
  fixAmountCommission?: number;
  /**
   * A fraction, unlike `commissionAmount`, which is in per cent: 0.01 with a fixed part of 1 makes
   * 2.003 on 100.30.
   */
  percentageCommission?: number;
}

export const usePaymentTransactionFeeQuery = (operatorId: string) =>
  useApiQuery<PaymentTransactionFee>(
    [`payment/transaction-fee/${operatorId}`],
    getFrom(() => api`/api/v1/payment/transaction-fee/${operatorId}`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );

export interface PaymentTransactionStatus {
  /** "success" or "error" once the payment has ended. */
  status?: string;
}

/**
 * The id is part of the key, so the answers of two transactions are kept apart.
 */
export const usePaymentTransactionStatusQuery = (
  transactionId: string,
  options: ApiRequestOptions<PaymentTransactionStatus>,
) =>
  useApiQuery<PaymentTransactionStatus>(
    [`payment/transaction/status/${transactionId}`],
    getFrom(() => api`/api/v1/payment/transaction/status?${{ id: transactionId }}`),
    options,
  );
