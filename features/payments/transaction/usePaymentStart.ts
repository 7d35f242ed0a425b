import { useEventPublisher } from '@/core/events';
import { useAppNavigation, type Routes } from '@/shell/navigation';
import type { ScrollBehavior } from '@/ui-kit';

import { sumPayable } from '../wholeGrosz';
import { getPreviousScreenName } from './getPreviousScreenName';
import { usePaymentTransaction } from './usePaymentTransaction';

/** Starts the payment that a screen was opened for, and tells the operator where the customer came from. */
export function usePaymentStart({ paymentDetails }: Routes['PaymentMethodInfoView']) {
  const navigation = useAppNavigation();
  const { publishPaymentEvent } = useEventPublisher();
  const { startTransaction, isStarting } = usePaymentTransaction();

  const start = (
    operatorId: string,
    { providerName, scrollBehavior }: { providerName?: string; scrollBehavior?: ScrollBehavior },
  ) => {
    publishPaymentEvent(
      'payment_click',
      getPreviousScreenName(navigation.getState()),
      paymentDetails.map(({ billAccountCode }) => billAccountCode),
      sumPayable(paymentDetails),
      providerName,
    );
    return startTransaction(operatorId, paymentDetails, scrollBehavior);
  };
  return { start, isStarting };
}
