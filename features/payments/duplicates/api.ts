/*
 * Sends the references of documents, with the subscription and account they belong to, as one
 * POST, and names the loaded financial documents as what the order makes stale.
 */
import { api, financialDocumentsKey, sendTo, useApiMutation } from '@/core/api';

export interface DocumentReprintRequest {
  documents: { id: string; type?: string }[];
  subscription?: string;
  billAccountCode: string;
}

/** Orders duplicates of documents. */
export const usePostDocumentReprintMutation = () =>
  useApiMutation<DocumentReprintRequest>(
    ['payment/financial-documents/reprint'],
    sendTo('POST', () => api`/api/v1/payment/financial-documents/reprint`),
    { makesStale: [financialDocumentsKey] },
  );
