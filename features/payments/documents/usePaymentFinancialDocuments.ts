/*
 * Merges two separately loaded lists, the bills and the payment history, into one list of dated
 * entries. Both kinds are given a common date field so that they can be sorted together, and their
 * loading, failure and refetch are combined into one.
 */
import { useChangeContext } from '@/core/accounts';
import { HISTORY_MONTHS, type Payment, usePaymentHistoryQuery } from '@/core/api';

import { type NamedBill, newestFirst } from '../bills/bills';
import { useFinancialDocuments } from '../bills/useFinancialDocuments';

export type FinancialDocumentsFilter = 'ALL' | 'BILLS' | 'PAYMENTS';
/**
 * An entry carries either a bill or a payment beside its date, so a reader tells them apart by the
 * key that is present.
 */
type FinancialEntry = { date?: string } & ({ bill: NamedBill } | { payment: Payment });

/** The bills of the selected account and what was paid for them, newest first. */
export function usePaymentFinancialDocuments(filter: FinancialDocumentsFilter) {
  const { selectedContext } = useChangeContext();
  const documents = useFinancialDocuments();
  const history = usePaymentHistoryQuery(selectedContext, HISTORY_MONTHS, '');

  const bills = documents.financialDocumentBills.map((bill) => ({ date: bill.createDate, bill }));
  const payments = (history.data?.history ?? [])
    .filter(({ paymentType }) => paymentType === 'BillPayment')
    .map((payment) => ({ date: payment.paymentDate, payment }));
  // Both sources are loaded whatever the filter is; it only decides what is spread in here. The
  // result is a new array, so the in-place sort below leaves the mapped lists as they are.
  const entries: FinancialEntry[] = [
    ...(filter === 'PAYMENTS' ? [] : bills),
    ...(filter === 'BILLS' ? [] : payments),
  ];

  return {
    entries: entries.sort(newestFirst(({ date }) => date)),
    isLoading: documents.documentsLoading || history.isLoading,
    hasFailed: documents.documentsFailed || history.isLoadingError,
    refetch: () => Promise.all([documents.refetchDocuments(), history.refetch()]),
  };
}
