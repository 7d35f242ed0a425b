import { useState } from 'react';

import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { findUnbookedPayments, useAppStore } from '@/core/store';
import { CircledTickFilledIcon, IconInformationTile } from '@/ui-kit';

import type { PaymentDetail } from '../PaymentDetail';
import { sumPayable } from '../wholeGrosz';
import { usePaymentTransactionStatusQueries, usePaymentTransactionStatusQuery } from './api';
import { askUntilEnded, PAYMENT_PENDING_FETCH_INTERVAL } from './useTransactionStatus';

type EarlierPayments = ReturnType<typeof findUnbookedPayments>;

/** What was paid for these accounts and may not be booked yet. Nobody pays again before it is known how that ended. */
export function useEarlierPayments(paymentDetails: readonly PaymentDetail[]) {
  const store = useAppStore();
  // The payment that starts here is told of by its own screen.
  const [payments] = useState(() => findUnbookedPayments(store.getState(), paymentDetails));
  const { isLoading } = usePaymentTransactionStatusQueries(
    payments.map(({ transactionId }) => transactionId),
  );
  return { payments, isLoading };
}

/**
 * Says what was paid within a day: until it is booked, the operator asks for it as before. Whoever closed the app on the
 * payment operator's page learns here how that ended. The newest payment may have been left on that page after an earlier
 * one was paid.
 */
export function AlreadyPaid({ payments: [newest, ...earlier] }: { payments: EarlierPayments }) {
  const { t } = useTranslation('TransactionStatusView');
  const { data } = usePaymentTransactionStatusQuery(newest?.transactionId ?? '', {
    enabled: newest !== undefined,
    staleTime: PAYMENT_PENDING_FETCH_INTERVAL,
    // However often: the wait after the payment may have taken all its answers.
    refetchInterval: (answer) => answer !== undefined && askUntilEnded(answer),
  });
  if (!newest) return null;
  if (data?.status !== 'success') return <AlreadyPaid payments={earlier} />;
  return (
    <IconInformationTile
      marginBottom={24}
      icon={<CircledTickFilledIcon size={36} />}
      iconPosition="left"
      // It may have been for another bill: the amount tells which.
      title={t('PaymentMethodInfoView:AlreadyPaid', { amount: formatCurrency(sumPayable(newest.items)) })}
      content={t('Success.Description')}
    />
  );
}
