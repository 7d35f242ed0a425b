import type { FinancialBill, FinancialInvoice } from '@/core/api';
import { formatDecimalNumber } from '@/core/format';

import { getLeftOfBill, getLeftOfInvoice, sumOf } from '../bills/bills';
import { toWholeGrosz } from '../wholeGrosz';
import { useStateFrom } from '../useStateFrom';

interface Choice {
  /** The documents that are not paid now. */
  left: readonly string[];
  /** An amount that takes the place of their sum. */
  typed?: string;
}

const nothingChosen = (): Choice => ({ left: [] });

const nameOf = ({ documentType = '', documentId }: FinancialInvoice) => `${documentType} ${documentId}`;

/**
 * How much the customer pays of the chosen bills: what is left of them, without the documents that are not paid now.
 * The choice holds until another sum is owed.
 */
export function useAmountToPay(bills: readonly FinancialBill[]) {
  const owed = toWholeGrosz(sumOf(bills, getLeftOfBill));
  const documents = bills
    .flatMap(({ invoices = [] }) => invoices)
    .filter((document) => getLeftOfInvoice(document) > 0);
  const [{ left, typed }, choose] = useStateFrom(owed, nothingChosen);
  const isChecked = (document: FinancialInvoice) => !left.includes(nameOf(document));
  const notNow = sumOf(documents, (document) => (isChecked(document) ? 0 : getLeftOfInvoice(document)));

  return {
    isOwed: owed > 0,
    /** Those that still want money. */
    documents,
    isChecked,
    /** Takes the place of an amount that was typed. */
    toggle: (document: FinancialInvoice) => {
      const name = nameOf(document);
      choose({ left: isChecked(document) ? [...left, name] : left.filter((one) => one !== name) });
    },
    amount: typed ?? formatDecimalNumber(toWholeGrosz(Math.max(0, owed - notNow))),
    isTyped: typed !== undefined,
    setAmount: (text: string) => choose({ left, typed: text }),
  };
}
