/*
 * Shows one bill as a tile with its month, total and paid state. A press stores the bill and then
 * opens BillDetailsView, which has no route parameters and reads the bill from the store.
 */
import type { FinancialBill } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { setSelectedBill, useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';
import { CheckBox } from '@/ui-kit';

import { getBillMonth, isBillPaid } from '../../bills';
import { AmountTile } from './AmountTile';
import { PaidState } from './PaidState';

/** One bill of the list; it leads to its details. */
export function BillTile({ bill }: { bill: FinancialBill }) {
  const { t } = useTranslation('FinancialDocumentsView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isPaid = isBillPaid(bill);
  // Without a createDate the title loses its label as well as the month.
  const month = bill.createDate && getBillMonth(bill);
  // The box is for display and cannot be pressed. An unknown state leaves it unticked just as
  // false does; the text of PaidState tells the two apart.
  return (
    <AmountTile
      icon={<CheckBox disabled focusable={false} checked={isPaid === true} accessibilityLabel="" />}
      title={month && t('BillsDateMonth') + month}
      amount={bill.totalAmount}
      onPress={() => {
        dispatch(setSelectedBill(bill));
        navigation.navigate('BillDetailsView');
      }}
    >
      <PaidState isPaid={isPaid} />
    </AmountTile>
  );
}
