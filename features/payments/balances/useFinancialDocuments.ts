/*
 * Fetches financial documents for the selected account or for all authorized ones, and sorts their
 * bills into the views that screens need. The source decides both which accounts are asked for and
 * whether paid bills are included. The derived lists are worked out again only when the fetched
 * accounts change.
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

export type FinancialDocumentsSource = 'FROM_CONTEXT' | 'FROM_AUTHORIZED_ACCOUNTS';

export const isUnpaid = ({ totalAmount, totalPaidAmount }: FinancialBill) => totalPaidAmount < totalAmount;
/**
 * Asks for an exact match, so a bill of 100 with 120 paid is neither paid nor unpaid and is
 * missing from both maps.
 */
const isPaid = ({ totalAmount, totalPaidAmount }: FinancialBill) => totalPaidAmount === totalAmount;

/**
 * Shared, so that `useMemo` sees the same accounts on each render while there is no data.
 */
const none: FinancialDocumentAccount[] = [];

/**
 * Each account gets an entry, with an empty list where no bill fits or none came.
 */
const billsPerAccount = (
  accounts: FinancialDocumentAccount[],
  isWanted: (bill: FinancialBill) => boolean,
): Record<string, FinancialBill[]> =>
  Object.fromEntries(
    accounts.map(({ billAccountCode, bills = [] }) => [billAccountCode, bills.filter(isWanted)]),
  );

/** The bills of the last 12 months: of the selected account, or of all accounts that the customer may use. */
export function useFinancialDocuments(
  source: FinancialDocumentsSource = 'FROM_CONTEXT',
  types?: readonly AccountType[],
) {
  const { authorizedAccounts } = useAccounts(types);
  const authorizedCodes = authorizedAccounts.map(({ billAccountCode }) => billAccountCode);
  const { selectedBillAccountCode = '' } = useChangeContext();
  const isFromContext = source === 'FROM_CONTEXT';

  // The selected account is asked for without a state filter. For all accounts only unpaid bills
  // are requested, so the map of paid ones is of use mainly with `FROM_CONTEXT`.
  const { data, isLoading, isError, refetch } = useFinancialDocumentsQuery({
    billAccountsArray: isFromContext ? [selectedBillAccountCode] : authorizedCodes,
    state: isFromContext ? undefined : 'unpaid',
  });
  const accounts = data?.accounts ?? none;
  // `financialDocumentBills` holds the bills of the first account alone, newest first; with
  // several accounts, use the maps by code. The copy is needed because `sort` works in place and
  // would reorder the fetched data that other readers share.
  const derived = useMemo(
    () => ({
      financialDocumentBills: [...(accounts[0]?.bills ?? [])].sort(
        (a, b) => Date.parse(b.createDate) - Date.parse(a.createDate),
      ),
      unpaidBillsPerAccountCode: billsPerAccount(accounts, isUnpaid),
      paidBillsPerAccountCode: billsPerAccount(accounts, isPaid),
    }),
    [accounts],
  );

  return {
    ...derived,
    financialDocumentAccounts: accounts,
    authorizedAccounts,
    filteredBillAccountsCodes: authorizedCodes,
    documentsLoading: isLoading,
    documentsFailed: isError,
    refetchDocuments: refetch,
  };
}

/** Whether the invoices of each account come on paper. */
export function usePaymentInvoiceType(billAccountCodes: readonly string[]) {
  const { data, isLoading, refetch } = usePaymentInvoiceTypeQuery(billAccountCodes);
  return { invoiceTypeData: data, isLoading, refetch };
}
