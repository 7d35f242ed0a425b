import { useFinancialDocumentsQuery } from '@/core/api';
import type { Routes } from '@/shell/navigation';

import { getLeftOfBill, sumOf } from '../bills/bills';
import type { PaymentDetail } from '../PaymentDetail';
import { getPayable } from '../wholeGrosz';

/**
 * What is left to pay of the chosen bills: some may have been paid elsewhere while the customer thought about it. An
 * amount of the customer's own stays as it is.
 */
export function useStillOwed({ paymentDetails, isOwnAmount }: Routes['PaymentMethodInfoView']) {
  const { data, isLoading } = useFinancialDocumentsQuery({
    billAccountsArray: isOwnAmount ? [] : paymentDetails.map(({ billAccountCode }) => billAccountCode),
    state: 'unpaid',
    options: { staleTime: 0 },
  });
  const lower = ({ billAccountCode, amount }: PaymentDetail) => {
    const account = data?.accounts?.find((one) => one.billAccountCode === billAccountCode);
    const owed = account?.bills ? sumOf(account.bills, getLeftOfBill) : amount;
    return { billAccountCode, amount: Math.min(amount, owed) };
  };
  return { stillOwed: getPayable(paymentDetails.map(lower)), isLoading };
}
