import type { FinancialBill } from '@/core/api';
import { calculateDaysPassed } from '@/core/format';

import { getLeftOfBill, isBillPaid } from './bills';

/** Whether a bill is chosen for payment. The items of a list stand in the order of its bills. */
export interface BillCheckboxItem {
  checked: boolean;
  /** Unpaid and past its due date. */
  delay: boolean;
  left: number;
}

/** Whole days since a due date; below 0 for one ahead, and for none at all. */
export const getDaysOverdue = (paymentDate?: string) =>
  paymentDate ? calculateDaysPassed(paymentDate) : -Infinity;

/** At first the bills are chosen that are due. */
export const getBillCheckboxes = (bills: readonly FinancialBill[], checksAll = false): BillCheckboxItem[] =>
  bills.map((bill) => {
    const days = getDaysOverdue(bill.paymentDate);
    const isUnpaid = isBillPaid(bill) === false;
    return {
      checked: checksAll || (isUnpaid && days >= 0),
      delay: isUnpaid && days > 0,
      left: getLeftOfBill(bill),
    };
  });

export const isEveryChecked = (items: readonly { checked: boolean }[]) =>
  items.length > 0 && items.every(({ checked }) => checked);

export const checkAll = <Item extends { checked: boolean }>(items: readonly Item[], checked: boolean) =>
  items.map((item) => ({ ...item, checked }));

export const toggleAt = <Item extends { checked: boolean }>(items: readonly Item[], position: number) =>
  items.map((item, i) => (i === position ? { ...item, checked: !item.checked } : item));
