import type { FinancialInvoice } from '@/core/api';
import { formatDecimalNumber } from '@/core/format';

import { sumLeftToPay } from '../bills/bills';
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
const sumOf = (documents: readonly FinancialInvoice[]) =>
  formatDecimalNumber(toWholeGrosz(sumLeftToPay(documents)));

/** Which documents the customer pays, and how much. The choice holds until another sum is owed. */
export function useAmountToPay(documents: readonly FinancialInvoice[]) {
  const [{ left, typed }, choose] = useStateFrom(sumOf(documents), nothingChosen);
  const isChecked = (document: FinancialInvoice) => !left.includes(nameOf(document));

  return {
    isChecked,
    /** Takes the place of an amount that was typed. */
    toggle: (document: FinancialInvoice) => {
      const name = nameOf(document);
      choose({ left: isChecked(document) ? [...left, name] : left.filter((one) => one !== name) });
    },
    amount: typed ?? sumOf(documents.filter(isChecked)),
    isTyped: typed !== undefined,
    setAmount: (text: string) => choose({ left, typed: text }),
  };
}
