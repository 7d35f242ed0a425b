import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { findSamePayments, useAppStore } from '@/core/store';
import { CircledTickFilledIcon, IconInformationTile } from '@/ui-kit';

import type { PaymentDetail } from '../PaymentDetail';
import { usePaymentTransactionStatusQuery } from './api';
import { askUntilEnded } from './useTransactionStatus';

/**
 * Says that the same was paid within a day: until it is booked, the operator asks for it as before. Whoever closed the app
 * on the payment operator's page learns here how that ended.
 */
export function AlreadyPaid({ paymentDetails }: { paymentDetails: readonly PaymentDetail[] }) {
  const store = useAppStore();
  // The payment that starts here is told of by its own screen.
  const [transactionIds] = useState(() => findSamePayments(store.getState(), paymentDetails));
  return <PaidNotice transactionIds={transactionIds} />;
}

/** The newest may have been left on the operator's page after an earlier one was paid. */
function PaidNotice({ transactionIds: [newest = '', ...earlier] }: { transactionIds: readonly string[] }) {
  const { t } = useTranslation('TransactionStatusView');
  const { data } = usePaymentTransactionStatusQuery(newest, {
    enabled: newest !== '',
    // However often: the wait after the payment may have taken all its answers.
    refetchInterval: (answer) => answer !== undefined && askUntilEnded(answer),
  });
  if (data?.status !== 'success') return earlier.length > 0 ? <PaidNotice transactionIds={earlier} /> : null;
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
