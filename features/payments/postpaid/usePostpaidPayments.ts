/*
 * Joins the balance, the invoice type and the financial documents of the selected account into the
 * flags that a payments screen needs. Two of them, allPaidFor and showNoBillsContent, both require
 * that nothing is owed and differ in whether there are any bills, so they are never true together.
 */
import { useMemo } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useBillingAccountBalance, type BillingAccountBalance } from '@/core/api';
import { convertStringToNumber } from '@/core/format';

import { getUnpaid, useFinancialDocuments, usePaymentInvoiceType } from '../bills/useFinancialDocuments';

/**
 * One shared array, so that bills keeps its reference between renders while the balance has none.
 */
const noBills: NonNullable<BillingAccountBalance['bills']> = [];

/** The least that can be paid, in złoty. */
const LEAST_AMOUNT = 1;
/**
 * Negated instead of written with <, so that NaN is invalid too: NaN >= 1 is false, and so is NaN
 * < 1.
 */
export const isInvalidTotalAmount = (text: string) => !(convertStringToNumber(text) >= LEAST_AMOUNT);

/** What is owed on the selected account, and what for. */
export function usePostpaidPayments() {
  const { selectedBillAccountCode = '' } = useChangeContext();
  const balance = useBillingAccountBalance(selectedBillAccountCode);
  const invoiceType = usePaymentInvoiceType([selectedBillAccountCode]);
  const documents = useFinancialDocuments();
  const { financialDocumentBills } = documents;
  const notPaidBills = useMemo(() => getUnpaid(financialDocumentBills), [financialDocumentBills]);

  const { amount, overdueAmount = 0 } = balance.data?.balance ?? {};
  // What could not be loaded is neither paid nor missing.
  const isKnown = amount !== undefined && !documents.documentsLoading && !documents.documentsFailed;
  // Unpaid documents and the balance must agree. An overpaid account (amount -25) still owes
  // something here if one unpaid bill is listed.
  const owesNothing = isKnown && notPaidBills.length === 0 && amount <= 0 && overdueAmount <= 0;
  const emptyBills = financialDocumentBills.length === 0;
  // Until the account is found in the data, delivery is undefined and eInvoiceDisabled is true.
  const { invoiceType: delivery } =
    invoiceType.invoiceTypeData?.accounts?.find(
      ({ billAccountCode }) => billAccountCode === selectedBillAccountCode,
    ) ?? {};

  return {
    subscriptionBalance: balance.data,
    bills: balance.data?.bills ?? noBills,
    emptyBills,
    notPaidBills,
    allPaidFor: owesNothing && !emptyBills,
    showNoBillsContent: owesNothing && emptyBills,
    eInvoiceDisabled: delivery !== 'e-invoice',
    isLoading: balance.isLoading || invoiceType.isLoading || documents.documentsLoading,
    hasFailed: balance.isLoadingError || documents.documentsFailed,
    refetch: () => Promise.all([balance.refetch(), documents.refetchDocuments()]),
    financialDocumentBills,
  };
}
