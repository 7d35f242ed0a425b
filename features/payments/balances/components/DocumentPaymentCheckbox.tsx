import type { FinancialInvoice } from '@/core/api';
import { formatCurrency, formatDayFullMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';

import { getLeftToPay } from '../../formatters';
import { toggleAt } from '../billCheckboxes';
import { PayableTile } from './PayableTile';

export interface DocumentCheckboxItem {
  checked: boolean;
  document: FinancialInvoice;
}

interface DocumentPaymentCheckboxProps {
  checkBoxItems: readonly DocumentCheckboxItem[];
  setCheckboxItems: (items: DocumentCheckboxItem[]) => void;
}

/** The documents that still want money. Those paid already keep their place in the list, unseen. */
export function DocumentPaymentCheckbox({ checkBoxItems, setCheckboxItems }: DocumentPaymentCheckboxProps) {
  const { t } = useTranslation('FinancialDocumentType');
  return checkBoxItems.map(({ checked, document }, position) => {
    const left = getLeftToPay(document);
    if (left <= 0) return null;
    const kind = t(document.documentType ?? 'Invoice', t('Invoice'));
    return (
      <PayableTile
        key={document.documentId}
        title={`${kind} z ${formatDayFullMonth(document.createDate)}`}
        detail={document.documentId}
        paymentDate={document.paymentDate}
        amount={formatCurrency(left)}
        checked={checked}
        onCheck={() => setCheckboxItems(toggleAt(checkBoxItems, position))}
      />
    );
  });
}
