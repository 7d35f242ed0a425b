import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { selectSamePayment, useAppSelector } from '@/core/store';
import { CircledTickFilledIcon, IconInformationTile } from '@/ui-kit';

import type { PaymentDetail } from '../PaymentDetail';
import { usePaymentTransactionStatusQuery } from './api';

/**
 * Says that the same was paid within a day: until it is booked, the operator asks for it as before. Whoever closed the app
 * on the payment operator's page learns here how that ended.
 */
export function AlreadyPaid({ paymentDetails }: { paymentDetails: readonly PaymentDetail[] }) {
  const { t } = useTranslation('TransactionStatusView');
  // The payment that starts here is told of by its own screen.
  const [{ transactionId = '' } = {}] = useState(useAppSelector(selectSamePayment(paymentDetails)));
  const { data } = usePaymentTransactionStatusQuery(transactionId, { enabled: transactionId !== '' });
  if (data?.status !== 'success') return null;
  return (
    <IconInformationTile
      marginBottom={24}
      icon={<CircledTickFilledIcon size={36} />}
      iconPosition="left"
      title={t('Success.Title')}
      content={t('Success.Description')}
    />
  );
}
