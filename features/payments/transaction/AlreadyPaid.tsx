import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { findSamePayments, useAppStore } from '@/core/store';
import { CircledTickFilledIcon, IconInformationTile } from '@/ui-kit';

import type { PaymentDetail } from '../PaymentDetail';
import { usePaymentTransactionStatusQueries, usePaymentTransactionStatusQuery } from './api';
import { askUntilEnded, PAYMENT_PENDING_FETCH_INTERVAL } from './useTransactionStatus';

/** The payments of the same within a day, the newest first. Nobody pays again before it is known how they stand. */
export function useEarlierPayments(paymentDetails: readonly PaymentDetail[]) {
  const store = useAppStore();
  // The payment that starts here is told of by its own screen.
  const [transactionIds] = useState(() => findSamePayments(store.getState(), paymentDetails));
  const { isLoading } = usePaymentTransactionStatusQueries(transactionIds);
  return { transactionIds, isLoading };
}

/**
 * Says that the same was paid within a day: until it is booked, the operator asks for it as before. Whoever closed the app
 * on the payment operator's page learns here how that ended. The newest payment may have been left on that page after an
 * earlier one was paid.
 */
export function AlreadyPaid({
  transactionIds: [newest = '', ...earlier],
}: {
  transactionIds: readonly string[];
}) {
  const { t } = useTranslation('TransactionStatusView');
  const { data } = usePaymentTransactionStatusQuery(newest, {
    enabled: newest !== '',
    staleTime: PAYMENT_PENDING_FETCH_INTERVAL,
    // However often: the wait after the payment may have taken all its answers.
    refetchInterval: (answer) => answer !== undefined && askUntilEnded(answer),
  });
  if (data?.status !== 'success') return earlier.length > 0 ? <AlreadyPaid transactionIds={earlier} /> : null;
  return (
    <IconInformationTile
      marginBottom={24}
      icon={<CircledTickFilledIcon size={36} />}
      iconPosition="left"
      // Another bill may be as high: it must not seem to be the one that was paid.
      title={t('PaymentMethodInfoView:SameAmountPaid')}
      content={t('Success.Description')}
    />
  );
}
