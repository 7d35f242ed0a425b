import { selectSelectedDuplicateInvoice, useAppSelector } from '@/core/store';

import { useOpenDocuments } from '../documents/useOpenDocuments';
import { getOrderable, getPending } from './duplicateRules';

/** The documents of the chosen bill and of the chosen invoice that can be ordered, or are being made. */
export function useDuplicates() {
  const { bill, invoice } = useOpenDocuments();
  const ordered = useAppSelector(selectSelectedDuplicateInvoice);
  return {
    ofBill: (bill?.invoices ?? []).flatMap((one) => getOrderable(one, ordered)),
    ofInvoice: invoice ? getOrderable(invoice, ordered) : [],
    pendingOfInvoice: invoice ? getPending(invoice, ordered) : [],
  };
}
