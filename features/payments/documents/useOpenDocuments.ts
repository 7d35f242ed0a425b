import { useFinancialDocumentsQuery } from '@/core/api';
import { selectSelectedBill, selectSelectedInvoice, useAppSelector } from '@/core/store';

import { nameBills } from '../bills/bills';

/** The bill and the invoice that were opened, as the operator tells of them by now: they may have been paid since. */
export function useOpenDocuments() {
  const openedBill = useAppSelector(selectSelectedBill);
  const openedInvoice = useAppSelector(selectSelectedInvoice);
  const { data } = useFinancialDocumentsQuery({
    billAccountsArray: openedBill ? [openedBill.billAccountCode] : [],
  });
  const present = nameBills(data?.accounts?.[0]?.bills ?? []);
  const bill = present.find(({ billId }) => billId === openedBill?.billId) ?? openedBill;
  const invoice =
    openedInvoice &&
    bill?.invoices?.find(
      ({ documentId, documentType }) =>
        documentId === openedInvoice.documentId && documentType === openedInvoice.documentType,
    );
  return { bill, invoice: invoice ?? openedInvoice };
}
