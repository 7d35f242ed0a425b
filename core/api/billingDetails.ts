/*
 * Two queries about paying bills: one asks in which form invoices come, the other for the data a
 * bank transfer needs. Both stay fresh for DEFAULT_API_STALE_TIME unless the caller's options,
 * spread last, say otherwise. The first key begins with the contacts topic, so makeStale with that
 * topic reaches it too; the second is keyed by its own address and stands apart from the topics.
 */
import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import type { ApiRequestOptions } from './client/types';
import { useApiQuery } from './client/useApiQuery';
import { topics } from './topics';

export interface PaymentInvoiceTypes {
  accounts?: {
    billAccountCode: string;
    /**
     * May be absent, so a reader needs a case for an account whose form is not told.
     */
    invoiceType?: 'e-invoice' | 'paper';
    subscriptions?: { msisdn: string }[];
  }[];
}

/** Whether invoices come on paper. */
export const usePaymentInvoiceTypeQuery = (
  billAccountCodes: readonly string[] | undefined,
  msisdn?: string,
  options?: ApiRequestOptions<PaymentInvoiceTypes>,
) =>
  useApiQuery<PaymentInvoiceTypes>(
    // Every drawing works out the key: a thousand codes are one text in it.
    [...topics.contacts, 'invoice-types', billAccountCodes?.join(), msisdn],
    getFrom(
      () =>
        api`/api/v1/payment/invoice/type?${{
          billAccountCode: billAccountCodes?.length ? billAccountCodes : undefined,
          msisdn: msisdn || undefined,
        }}`,
    ),
    { staleTime: DEFAULT_API_STALE_TIME, ...options },
  );

/**
 * Optional at each level, since an empty answer arrives as an object without fields.
 */
export interface BankTransferDetails {
  recipient?: {
    name?: string;
    bankAccount?: { number?: string; name?: string };
    address?: { streetName?: string; streetNumber?: string; postalCode?: string; city?: string };
  };
}

/** Where to send a bank transfer for an account. */
export const usePaymentDataTransferQuery = (
  billAccountCode: string,
  options?: ApiRequestOptions<BankTransferDetails>,
) =>
  useApiQuery<BankTransferDetails>(
    [`/api/v1/payment/bank-transfer/details?billAccountCode=${billAccountCode}`],
    getFrom(() => api`/api/v1/payment/bank-transfer/details?${{ billAccountCode }}`),
    { staleTime: DEFAULT_API_STALE_TIME, ...options },
  );
