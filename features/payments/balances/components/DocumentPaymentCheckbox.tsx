/*
 * Turns documents into tiles with a checkbox each. Which ones are checked is the caller's state:
 * it is asked through `isChecked` and told of a press through `onToggle`.
 */
import type { FinancialInvoice } from '@/core/api';
import { formatCurrency, formatDayFullMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';

import { getLeftToPay } from '../../formatters';
import { PayableTile } from './PayableTile';

interface DocumentPaymentCheckboxProps {
  documents: readonly FinancialInvoice[];
  isChecked: (document: FinancialInvoice) => boolean;
  onToggle: (document: FinancialInvoice) => void;
}

/** The documents that still want money. */
export function DocumentPaymentCheckbox({ documents, isChecked, onToggle }: DocumentPaymentCheckboxProps) {
  const { t } = useTranslation('FinancialDocumentType');
  return documents.map((document, position) => {
    // Nothing left, or less than nothing, gives no tile. The key is the position in the full list,
    // so skipped documents still count in it.
    const left = getLeftToPay(document);
    if (left <= 0) return null;
    // A document without a type is called an invoice, and the same word is the fallback for the
    // type's translation.
    const kind = t(document.documentType ?? 'Invoice', t('Invoice'));
    return (
      <PayableTile
        key={position}
        title={`${kind} z ${formatDayFullMonth(document.createDate)}`}
        detail={document.documentId}
        paymentDate={document.paymentDate}
        amount={formatCurrency(left)}
        checked={isChecked(document)}
        onCheck={() => onToggle(document)}
      />
    );
  });
}
