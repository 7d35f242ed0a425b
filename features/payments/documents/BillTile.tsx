/*
 * Turns a bill into a tile with its month, amount and paid state, and opens the bill when pressed.
 */
import { useTranslation } from '@/core/i18n';
import { CheckBox } from '@/ui-kit';

import { getBillMonth, isBillPaid, type NamedBill } from '../bills/bills';
import { useBillOpening } from './useBillOpening';
import { AmountTile } from './AmountTile';
import { PaidState } from './PaidState';

/** One bill of the list; it leads to its details. */
export function BillTile({ bill }: { bill: NamedBill }) {
  const { t } = useTranslation('FinancialDocumentsView');
  const openBill = useBillOpening();
  const isPaid = isBillPaid(bill);
  // Stays undefined without a creation date, so the tile gets no title.
  const month = bill.createDate && getBillMonth(bill);
  // The check box is disabled and cannot take focus: it only pictures the state, and a press
  // belongs to the tile.
  return (
    <AmountTile
      icon={<CheckBox disabled focusable={false} checked={isPaid} accessibilityLabel="" />}
      title={month && t('BillsDateMonth') + month}
      amount={bill.totalAmount}
      onPress={() => openBill(bill)}
    >
      <PaidState isPaid={isPaid} />
    </AmountTile>
  );
}
