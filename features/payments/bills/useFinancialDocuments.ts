/*
 * Asks for the bills of one account or of several and shapes the answer for the screens. The
 * source decides both the accounts asked for and whether the query is narrowed to unpaid bills.
 * From the accounts that come back, one memoised step derives a sorted list of the first account
 * and the unpaid bills by account code.
 */
import { useMemo } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';
import {
  useFinancialDocumentsQuery,
  usePaymentInvoiceTypeQuery,
  type AccountType,
  type FinancialBill,
  type FinancialDocumentAccount,
} from '@/core/api';

import { isBillPaid, nameBills, newestFirst } from './bills';

export type FinancialDocumentsSource = 'FROM_CONTEXT' | 'FROM_AUTHORIZED_ACCOUNTS';

/**
 * One shared array, so that the memo below does not run again on every render while there is no
 * answer.
 */
const none: FinancialDocumentAccount[] = [];
const byDate = newestFirst(({ createDate }: FinancialBill) => createDate);

/**
 * A bill without a total amount is left out too: isBillPaid gives undefined for it, not false.
 */
export const getUnpaid = <Bill extends FinancialBill>(bills: readonly Bill[] = []) =>
  bills.filter((bill) => isBillPaid(bill) === false);

/** The bills of the last 12 months: of the selected account, or of all accounts that the customer may use. */
export function useFinancialDocuments(
  source: FinancialDocumentsSource = 'FROM_CONTEXT',
  types?: readonly AccountType[],
) {
  const { authorizedAccounts } = useAccounts(types);
  const authorizedCodes = authorizedAccounts.map(({ billAccountCode }) => billAccountCode);
  const { selectedBillAccountCode = '' } = useChangeContext();
  const isFromContext = source === 'FROM_CONTEXT';

  const { data, isLoading, isLoadingError, refetch } = useFinancialDocumentsQuery({
    billAccountsArray: isFromContext ? [selectedBillAccountCode] : authorizedCodes,
    state: isFromContext ? undefined : 'unpaid',
  });
  const accounts = data?.accounts ?? none;
  // The bills are copied before sorting, because sort would reorder the array inside the query's
  // answer. Names are given before the paid bills are filtered out, so a bill keeps its number
  // when its twin gets paid. Twins share their issue date and the sort is stable, so both results
  // give them the same billId.
  const derived = useMemo(
    () => ({
      financialDocumentBills: nameBills([...(accounts[0]?.bills ?? [])].sort(byDate)),
      unpaidBillsPerAccountCode: Object.fromEntries(
        accounts.map(({ billAccountCode, bills }) => [billAccountCode, getUnpaid(nameBills(bills ?? []))]),
      ),
    }),
    [accounts],
  );

  return {
    ...derived,
    financialDocumentAccounts: accounts,
    authorizedAccounts,
    filteredBillAccountsCodes: authorizedCodes,
    documentsLoading: isLoading,
    /** Also when the answer does not say which bills there are. */
    documentsFailed: isLoadingError || (data !== undefined && !data.accounts),
    refetchDocuments: refetch,
  };
}

/** Whether the invoices of each account come on paper. */
export function usePaymentInvoiceType(billAccountCodes: readonly string[]) {
  const { data, isLoading, refetch } = usePaymentInvoiceTypeQuery(billAccountCodes);
  return { invoiceTypeData: data, isLoading, refetch };
}
