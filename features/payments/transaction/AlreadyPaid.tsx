import { useState } from 'react';

import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { findUnbookedPayments, useAppStore } from '@/core/store';
import { CircledTickFilledIcon, IconInformationTile } from '@/ui-kit';

import type { PaymentDetail } from '../PaymentDetail';
import { sumPayable, toWholeGrosz } from '../wholeGrosz';
import {
  usePaymentTransactionStatusQueries,
  usePaymentTransactionStatusQuery,
  type PaymentTransactionStatus,
} from './api';
import { askUntilEnded, PAYMENT_PENDING_FETCH_INTERVAL } from './useTransactionStatus';

type EarlierPayments = ReturnType<typeof findUnbookedPayments>;

const isPaid = (answer?: PaymentTransactionStatus) => answer?.status === 'success';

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
  );
  const paid = payments.flatMap(({ items }, position) => (isPaid(answers[position]) ? items : []));
  const withoutPaid = ({ billAccountCode, owed = 0 }: PaymentDetail) => {
    const ofAccount = paid.filter((item) => item.billAccountCode === billAccountCode);
    return toWholeGrosz(Math.max(0, owed - sumPayable(ofAccount)));
  };
  return {
    payments,
    paymentDetails: paymentDetails.map((detail) => ({ ...detail, owed: withoutPaid(detail) })),
    isLoading,
  };
}

interface AlreadyPaidProps {
  payments: EarlierPayments;
  /** What the payments before these came to. */
  amount?: number;
}

/**
 * Says what was paid within a day: until it is booked, the operator asks for it as before. Whoever closed the app on the
 * payment operator's page learns here how that ended; a payment may also have been left there.
 */
export function AlreadyPaid({ payments: [payment, ...others], amount = 0 }: AlreadyPaidProps) {
  const { t } = useTranslation('TransactionStatusView');
  const { data } = usePaymentTransactionStatusQuery(payment?.transactionId ?? '', {
    enabled: payment !== undefined,
    staleTime: PAYMENT_PENDING_FETCH_INTERVAL,
    // However often: the wait after the payment may have taken all its answers.
    refetchInterval: (answer) => answer !== undefined && askUntilEnded(answer),
  });
  if (payment)
    return <AlreadyPaid payments={others} amount={amount + (isPaid(data) ? sumPayable(payment.items) : 0)} />;
  if (amount === 0) return null;
  return (
    <IconInformationTile
      marginBottom={24}
      icon={<CircledTickFilledIcon size={36} />}
      iconPosition="left"
      // It may have been for another bill: the amount tells which.
      title={t('PaymentMethodInfoView:AlreadyPaid', { amount: formatCurrency(amount) })}
      content={t('Success.Description')}
    />
  );
}
