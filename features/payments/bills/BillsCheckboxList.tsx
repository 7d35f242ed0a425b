/*
 * Draws a tile with a checkbox for each unpaid bill, and on request one more box for all of them.
 * Items and bills are matched by position, so both lists must keep the same order. The choice
 * belongs to the caller, and each change hands it a complete new list.
 */
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Box, CheckBox, Tile, Typography } from '@/ui-kit';

import { getBillMonth, type NamedBill } from './bills';
import { checkAll, isEveryChecked, toggleAt, type BillCheckboxItem } from './billCheckboxes';
import { PayableTile } from './PayableTile';

interface BillsCheckboxListProps {
  /** One for each bill, in the same order. */
  checkboxItems: readonly BillCheckboxItem[];
  /**
   * Receives all the items, not just the changed one.
   */
  setCheckboxItems: (items: BillCheckboxItem[]) => void;
  bills: readonly NamedBill[];
  showSelectAll?: boolean;
  /**
   * Without it, a press on a tile's words toggles the checkbox instead.
   */
  onPress?: (bill: NamedBill) => void;
  /** Keeps a checked bill that is overdue checked. */
  immutable?: boolean;
}

/** The unpaid bills, to choose from what is paid now. */
export function BillsCheckboxList({
  checkboxItems: items,
  setCheckboxItems,
  bills,
  showSelectAll,
  onPress,
  immutable,
}: BillsCheckboxListProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  // Decides what the box for all does next: with 2 of 3 checked it checks all, and with 3 of 3 it
  // unchecks them. That box needs more than one bill.
  const isAllChecked = isEveryChecked(items);

  return (
    <Box marginBottom={8}>
      {items.map((item, position) => {
        // An item with no bill at its position is left out.
        const bill = bills[position];
        // Without a month the tile falls back on the title of the bill details.
        const month = bill && getBillMonth(bill);
        // All three must hold. An overdue bill that is unchecked can still be checked, but from
        // then on its own box no longer lets go of it.
        const isFixed = immutable && item.delay && item.checked;
        return (
          bill && (
            <PayableTile
              key={position}
              title={month ? t('BillsDateMonth') + month : t('ViewTitles:BillDetailsView')}
              paymentDate={bill.paymentDate}
              amount={formatCurrency(item.left)}
              checked={item.checked}
              onCheck={() => !isFixed && setCheckboxItems(toggleAt(items, position))}
              onPress={onPress && (() => onPress(bill))}
            />
          )
        );
      })}
      {showSelectAll && bills.length > 1 && items.length > 0 ? (
        <Tile marginBottom={8}>
          <Tile.Header>
            <CheckBox
              checked={isAllChecked}
              accessibilityLabel={t('SelectAll')}
              onPress={() => setCheckboxItems(checkAll(items, !isAllChecked))}
            >
              <Typography variant="bodyMedium1">{t('SelectAll')}</Typography>
            </CheckBox>
          </Tile.Header>
        </Tile>
      ) : null}
    </Box>
  );
}
