import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { CircledTickFilledIcon, IconInformationTile } from '@/ui-kit';

/**
 * Says what was paid within a day: until it is booked, the operator asks for it as before. Whoever closed the app on the
 * payment operator's page learns here how that ended.
 */
export function AlreadyPaid({ amount }: { amount: number }) {
  const { t } = useTranslation('TransactionStatusView');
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
