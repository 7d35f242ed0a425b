import dayjs from 'dayjs';

import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import type { ApiRequestOptions } from './client/types';
import { useApiQuery } from './client/useApiQuery';
import { topics } from './topics';

export interface BillingPeriod {
  from?: string;
  to?: string;
}

interface DocumentReference {
  documentId: string;
  documentType?: string;
}

export interface FinancialInvoice extends DocumentReference {
  amount?: number;
  paidAmount?: number;
  createDate?: string;
  paymentDate?: string;
  billingPeriod?: BillingPeriod;
  /** Their amounts are added to that of the invoice. */
  corrections?: (DocumentReference & { amount?: number })[];
  files?: { id: string; name: string; fullFilename: string }[];
  /** "available": a duplicate can be ordered; "pending": one is being prepared. */
  reprintStatus?: string;
  relatedDocuments?: (DocumentReference & { reprintStatus?: string })[];
}

export interface FinancialBill {
  billingPeriod?: BillingPeriod;
  createDate?: string;
  paymentDate?: string;
  totalAmount?: number;
  /** The bill is unpaid while this is less than the total. */
  totalPaidAmount?: number;
  invoices?: FinancialInvoice[];
  installments?: { planId?: string; paid?: boolean; amount?: number }[];
}

export interface FinancialDocumentAccount {
  billAccountCode: string;
  bills?: FinancialBill[];
}

declare module '@/core/store/handedRecords' {
  interface HandedRecords {
    invoice: FinancialInvoice;
  }
}

export interface FinancialDocuments {
  accounts?: FinancialDocumentAccount[];
}

interface FinancialDocumentsRequest {
  billAccountsArray: readonly string[];
  /** Tells cached answers apart; the operator always sends paid and unpaid bills. */
  state?: string;
  options?: ApiRequestOptions<FinancialDocuments>;
}

export const financialDocumentsKey = [...topics.money, 'payment/financial-documents'];

/** The bills of the last 12 months. */
export const useFinancialDocumentsQuery = ({
  billAccountsArray,
  state,
  options,
}: FinancialDocumentsRequest) =>
  useApiQuery<FinancialDocuments>(
    // Every drawing works out the key: a thousand codes are one text in it.
    [...financialDocumentsKey, billAccountsArray.join(), state],
    getFrom(
      () =>
        api`/api/v1/payment/financial-documents?${{
          billAccountCode: billAccountsArray.length > 0 ? billAccountsArray : undefined,
          startDate: dayjs().subtract(12, 'month').toDate(),
          endDate: new Date(),
        }}`,
    ),
    { enabled: billAccountsArray.length > 0, staleTime: DEFAULT_API_STALE_TIME, ...options },
  );
