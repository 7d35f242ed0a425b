import type { FinancialInvoice } from '@/core/api';

declare module '@/core/store/handedRecords' {
  interface HandedRecords {
    duplicateInvoice: DuplicateDocumentRef;
  }
}

/** A document as a duplicate of it is ordered. */
export interface DuplicateDocumentRef {
  id: string;
  type?: string;
}

export const isSameDocument = (one: DuplicateDocumentRef, other: DuplicateDocumentRef) =>
  one.id === other.id && one.type === other.type;

type Reprintable = Pick<FinancialInvoice, 'documentId' | 'documentType' | 'reprintStatus'>;

const toRef = ({ documentId, documentType }: Reprintable): DuplicateDocumentRef => ({
  id: documentId,
  type: documentType,
});

/** The loaded documents may be older than an order: what was ordered since is no longer available. */
const getReprintStatus = (document: Reprintable, ordered: readonly DuplicateDocumentRef[]) => {
  const wasOrdered = ordered.some((one) => isSameDocument(one, toRef(document)));
  return document.reprintStatus === 'available' && wasOrdered ? 'pending' : document.reprintStatus;
};

const withStatus =
  (status: 'available' | 'pending') =>
  (documents: readonly Reprintable[], ordered: readonly DuplicateDocumentRef[]) =>
    documents.filter((document) => getReprintStatus(document, ordered) === status).map(toRef);

const getAvailable = withStatus('available');
const getBeingMade = withStatus('pending');

/** Of an invoice and the documents that belong to it, those of which a duplicate can be ordered. */
export const getOrderable = (invoice: FinancialInvoice, ordered: readonly DuplicateDocumentRef[]) =>
  getAvailable([invoice, ...(invoice.relatedDocuments ?? [])], ordered);

/** Those of which a duplicate is being made. */
export const getPending = (invoice: FinancialInvoice, ordered: readonly DuplicateDocumentRef[]) =>
  getBeingMade([...(invoice.relatedDocuments ?? []), invoice], ordered);
