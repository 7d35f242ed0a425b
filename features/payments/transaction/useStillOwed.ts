import { useFinancialDocumentsQuery, type FinancialBill } from '@/core/api';
import type { Routes } from '@/shell/navigation';

import { getLeftOfBill, nameBills, sumOf } from '../bills/bills';
import type { PaymentDetail } from '../PaymentDetail';
import { getPayable } from '../wholeGrosz';

/** Whoever pays from the home screen has asked for the bills a moment ago. */
const JUST_NOW = 5000;

/** The chosen bills; all where none was chosen, or one goes by another name by now. */
function getMeant(all: readonly FinancialBill[], names: readonly string[] = []) {
  const chosen = nameBills(all).filter(({ billId }) => names.includes(billId));
  return chosen.length > 0 && chosen.length === names.length ? chosen : all;
}

/**
 * What is left to pay of the chosen bills: some may have been paid elsewhere while the customer thought about it, so it is
 * not known before the operator has told anew. An amount of the customer's own stays as it is.
 */
export function useStillOwed({ paymentDetails, isOwnAmount }: Routes['PaymentMethodInfoView']) {
  const { data, isFetching, isFetchedAfterMount } = useFinancialDocumentsQuery({
    billAccountsArray: isOwnAmount ? [] : paymentDetails.map(({ billAccountCode }) => billAccountCode),
    state: 'unpaid',
    options: { staleTime: JUST_NOW },
  });
  const lower = ({ billAccountCode, amount, bills }: PaymentDetail) => {
    const all = data?.accounts?.find((one) => one.billAccountCode === billAccountCode)?.bills;
    return {
      billAccountCode,
      amount: all ? Math.min(amount, sumOf(getMeant(all, bills), getLeftOfBill)) : amount,
    };
  };
  return {
    stillOwed: getPayable(paymentDetails.map(lower)),
    isLoading: isFetching && !isFetchedAfterMount,
  };
}
