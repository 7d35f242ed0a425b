import { useFinancialDocumentsQuery } from '@/core/api';
import type { Routes } from '@/shell/navigation';

import { getLeftOfBill, sumOf } from '../bills/bills';
import type { PaymentDetail } from '../PaymentDetail';
import { getPayable, toWholeGrosz } from '../wholeGrosz';

/** Whoever pays from the home screen has asked for the bills a moment ago. */
const JUST_NOW = 5000;

/**
 * What is left to pay of the chosen bills: some may have been paid elsewhere while the customer thought about it, so it is
 * not known before the operator has told anew. An amount of the customer's own stays as it is.
 */
export function useStillOwed({ paymentDetails, isOwnAmount }: Routes['PaymentMethodInfoView']) {
  const { data, isFetching, isFetchedAfterMount } = useFinancialDocumentsQuery({
    billAccountsArray: paymentDetails.map(({ billAccountCode }) => billAccountCode),
    state: 'unpaid',
    options: { staleTime: JUST_NOW },
  });
  const lower = ({ billAccountCode, amount }: PaymentDetail) => {
    const account = data?.accounts?.find((one) => one.billAccountCode === billAccountCode);
    const owed = account?.bills && toWholeGrosz(sumOf(account.bills, getLeftOfBill));
    return { billAccountCode, amount: isOwnAmount ? amount : Math.min(amount, owed ?? amount), owed };
  };
  return {
    stillOwed: getPayable(paymentDetails.map(lower)),
    isLoading: isFetching && !isFetchedAfterMount,
  };
}
