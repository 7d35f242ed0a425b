/*
 * Shows one payment with its date, its amount and, where there is one, its description. It passes
 * no press handler, so unlike a bill it leads nowhere.
 */
import type { Payment } from '@/core/api';
import { formatDayFullMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { CircledRightArrow, Typography } from '@/ui-kit';

import { AmountTile } from './AmountTile';

/** One payment of the list. */
export function PaymentTile({ payment }: { payment: Payment }) {
  const { t } = useTranslation('FinancialDocumentsView');
  const { paymentDate, description, amount } = payment;
  // Without a date the label is dropped from the title too.
  return (
    <AmountTile
      icon={<CircledRightArrow size={24} />}
      title={paymentDate && `${t('PaymentsDate')} ${formatDayFullMonth(paymentDate)}`}
      amount={amount}
    >
      {description ? <Typography variant="bodySmall1">{description}</Typography> : null}
    </AmountTile>
  );
}
