import { useAppNavigation } from '@/shell/navigation';

import type { PaymentDetail, PaymentMethodOperationType } from '../PaymentDetail';
import { getPayable } from '../wholeGrosz';

/** Leads to the payment of these amounts. Where nothing is left to pay, the bills say so. */
export function usePaymentOpening() {
  const navigation = useAppNavigation();
  return (
    details: readonly PaymentDetail[],
    paymentMethodOperationType: PaymentMethodOperationType,
    isOwnAmount?: true,
  ) => {
    const paymentDetails = getPayable(details);
    if (paymentDetails.length > 0)
      navigation.navigate('PaymentMethodInfoView', {
        paymentDetails,
        paymentMethodOperationType,
        isOwnAmount,
      });
    else navigation.navigate('PaymentsMainView', { initialTab: 'postpaid' });
  };
}
