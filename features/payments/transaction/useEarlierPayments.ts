import { useState } from 'react';

import { withoutRepeats } from '@/core/accounts';
import { findUnbookedPayments, useAppStore } from '@/core/store';

import type { PaymentDetail } from '../PaymentDetail';
import { sumPayable, toWholeGrosz } from '../wholeGrosz';
import { usePaymentTransactionStatusQueries } from './api';
import { hasEnded, PAYMENT_PENDING_FETCH_INTERVAL } from './useTransactionStatus';

/**
 * What was paid for these accounts and may not be booked yet. Nobody pays again before it is known how that ended. What is
 * paid now is booked after it: `paymentDetails` tell what is owed by then.
 */
export function useEarlierPayments(paymentDetails: readonly PaymentDetail[]) {
  const store = useAppStore();
  // The payment that starts here is told of by its own screen.
  const [payments] = useState(() => findUnbookedPayments(store.getState(), paymentDetails));
  const { data: answers = [], isLoading } = usePaymentTransactionStatusQueries(
    payments.map(({ transactionId }) => transactionId),
    // However often: the wait after the payment may have taken all its answers.
    (latest) => latest.some((answer) => answer && !hasEnded(answer)) && PAYMENT_PENDING_FETCH_INTERVAL,
  );
  const items = payments.flatMap((payment, position) =>
    payment.items.map((item) => ({ ...item, answer: answers[position] })),
  );
  const paid = items.filter(({ answer }) => answer?.status === 'success');
  const withoutPaid = ({ billAccountCode, owed = 0 }: PaymentDetail) => {
    const ofAccount = paid.filter((item) => item.billAccountCode === billAccountCode);
    return toWholeGrosz(Math.max(0, owed - sumPayable(ofAccount)));
  };
  // Whoever began another one for an account has given up those before it. One without an answer may be paid.
  const newest = withoutRepeats([...items].reverse(), ({ billAccountCode }) => billAccountCode);
  return {
    paidAmount: sumPayable(paid),
    openAmount: sumPayable(newest.filter(({ answer }) => !hasEnded(answer))),
    paymentDetails: paymentDetails.map((detail) => ({ ...detail, owed: withoutPaid(detail) })),
    isLoading,
  };
}
