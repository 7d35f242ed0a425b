/*
 * Keeps the customer's choice among unpaid postpaid bills and derives from it the payment details
 * and the total. The choice is a record from billing account code to checkbox items, and each list
 * of items runs parallel to that account's unpaid bills. The bills build the first record, the
 * setters replace the whole record, and the amounts are worked out again from it on each render.
 */
import { useMemo } from 'react';

import { AccountType } from '@/core/api';

import { getLeftOfBill, sumOf } from '../bills/bills';
import { getPayable, sumPayable } from '../wholeGrosz';
import { checkAll, getBillCheckboxes, isEveryChecked, type BillCheckboxItem } from '../bills/billCheckboxes';
import { useFinancialDocuments, usePaymentInvoiceType } from '../bills/useFinancialDocuments';
import { useStateFrom } from '../useStateFrom';

type Selection = Record<string, BillCheckboxItem[]>;

/**
 * Created once, outside the hook, so that its reference stays the same between renders.
 */
const types = [AccountType.POSTPAID];
const none: BillCheckboxItem[] = [];

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

const asIs = (selection: Selection) => selection;

/** The unpaid bills of all accounts, and what of them is chosen for payment. New bills begin a new choice. */
export function usePaymentPostpaidBottomTab(selectAllBills: boolean) {
  const documents = useFinancialDocuments('FROM_AUTHORIZED_ACCOUNTS', types);
  const { filteredBillAccountsCodes, unpaidBillsPerAccountCode: unpaidBills } = documents;
  const { invoiceTypeData } = usePaymentInvoiceType(filteredBillAccountsCodes);

  // Memoised because a new record here begins a new choice: only other bills or another
  // selectAllBills may cause one, not an ordinary render.
  const firstSelection = useMemo(
    () => mapValues(unpaidBills, (bills) => getBillCheckboxes(bills, selectAllBills)),
    [unpaidBills, selectAllBills],
  );
  const [selection, setSelection] = useStateFrom(firstSelection, asIs);
  const selectAllChecked = isEveryChecked(Object.values(selection).flat());
  const paymentDetails = getPayable(
    documents.financialDocumentAccounts.map(({ billAccountCode }) => {
      const items = selection[billAccountCode] ?? none;
      // Items belong to bills by position, not by id, so both lists must keep the same order. With
      // 40 and 60 left on two bills and only the second item checked, the amount is 60 and bills
      // holds one id.
      const chosen = (unpaidBills[billAccountCode] ?? []).filter((_bill, i) => items[i]?.checked);
      return {
        billAccountCode,
        amount: sumOf(chosen, getLeftOfBill),
        bills: chosen.map(({ billId }) => billId),
      };
    }),
  );

  return {
    ...documents,
    checkboxesForAccount: (code: string) => selection[code] ?? none,
    setCheckboxesForAccount: (code: string, items: BillCheckboxItem[]) =>
      setSelection({ ...selection, [code]: items }),
    selectAllChecked,
    // Works both ways: if everything is checked already, all accounts are unchecked, otherwise all
    // are checked.
    selectAllCheckboxes: () =>
      setSelection(mapValues(selection, (items) => checkAll(items, !selectAllChecked))),
    paymentDetails,
    totalAmount: sumPayable(paymentDetails),
    // False as long as the invoice types have not arrived.
    showEInvoiceBanner: (code: string) =>
      Boolean(
        invoiceTypeData?.accounts?.some(
          ({ billAccountCode, invoiceType }) => billAccountCode === code && invoiceType === 'paper',
        ),
      ),
  };
}
