/*
 * Lists invoices as tiles that can be checked, each with its kind, date and the sum left to pay.
 * It holds no state: the parent says what is checked and is told of each toggle.
 */
import type { FinancialInvoice } from '@/core/api';
import { formatCurrency, formatDayFullMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';

import { getLeftOfInvoice } from '../bills/bills';
import { PayableTile } from '../bills/PayableTile';

interface DocumentPaymentCheckboxProps {
  documents: readonly FinancialInvoice[];
  /**
   * Both callbacks receive the same object that stands in documents, so the parent may compare by
   * reference.
   */
  isChecked: (document: FinancialInvoice) => boolean;
  onToggle: (document: FinancialInvoice) => void;
}

/** The documents that are to be paid. */
export function DocumentPaymentCheckbox({ documents, isChecked, onToggle }: DocumentPaymentCheckboxProps) {
  const { t } = useTranslation('FinancialDocumentType');
  return documents.map((document, position) => {
    // A document without a type counts as an invoice, and the word for an invoice also serves a
    // type that has no translation.
    const { documentType = 'Invoice', createDate } = document;
    const kind = t(documentType, t('Invoice'));
    const date =
      createDate && t('FinancialDocumentsView:DocumentDate', { date: formatDayFullMonth(createDate) });
    return (
      <PayableTile
        key={position}
        title={date ? `${kind} ${date}` : kind}
        detail={document.documentId}
        paymentDate={document.paymentDate}
        amount={formatCurrency(getLeftOfInvoice(document))}
        checked={isChecked(document)}
        onCheck={() => onToggle(document)}
      />
    );
  });
}
