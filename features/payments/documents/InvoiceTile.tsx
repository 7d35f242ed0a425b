/*
 * Shows one invoice of a bill as a tile with its kind, corrected amount, number and paid state. A
 * press puts the invoice into the store and then opens InvoiceDetailsView. That route takes no
 * parameters, so the selection in the store is what tells it which invoice was pressed.
 */
import type { FinancialInvoice } from '@/core/api';
import { setSelectedInvoice, useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';
import { Typography } from '@/ui-kit';

import { isInvoicePaid, calculateInvoiceCorrection } from '../bills/bills';
import { useDocumentKind } from './useDocumentKind';
import { AmountTile } from './AmountTile';
import { PaidState } from './PaidState';

/** One document of a bill; it leads to its details. */
export function InvoiceTile({ invoice }: { invoice: FinancialInvoice }) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const getKind = useDocumentKind();
  const { documentId, documentType, amount, corrections = [] } = invoice;
  return (
    <AmountTile
      title={getKind(documentType)}
      amount={calculateInvoiceCorrection(invoice)}
      formerAmount={corrections.length > 0 ? amount : undefined}
      onPress={() => {
        // Comes before the navigation, so that the details open with this invoice and not with one
        // chosen earlier.
        dispatch(setSelectedInvoice(invoice));
        navigation.navigate('InvoiceDetailsView');
      }}
    >
      {/* Purchases in the shop have a number that says nothing to anybody. */}
      {documentType === 'GooglePlay' ? null : <Typography variant="bodySmall1">{documentId}</Typography>}
      <PaidState isPaid={isInvoicePaid(invoice)} />
    </AmountTile>
  );
}
