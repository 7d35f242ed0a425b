import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { CircledTickFilledIcon, FilledDotsIcon, IconInformationTile } from '@/ui-kit';

interface EarlierPaymentProps {
  amount: number;
  /** The operator does not know yet how it ended, or whether it was made at all. */
  isOpen?: boolean;
}

/**
 * Says what was paid within a day: until it is booked, the operator asks for it as before. Whoever closed the app on the
 * payment operator's page learns here how that ended.
 */
export function EarlierPayment({ amount: inZloty, isOpen }: EarlierPaymentProps) {
  const { t } = useTranslation('PaymentMethodInfoView');
  const amount = formatCurrency(inZloty);
  const Icon = isOpen ? FilledDotsIcon : CircledTickFilledIcon;
  return (
    <IconInformationTile
      marginBottom={24}
      icon={<Icon size={36} />}
      iconPosition="left"
      // It may have been for another bill: the amount tells which.
      title={t(isOpen ? 'OpenPayment' : 'AlreadyPaid', { amount })}
      content={t(isOpen ? 'OpenPaymentHint' : 'TransactionStatusView:Success.Description')}
    />
  );
}
