/*
 * Reports a `payment_click` for the opened payment, then passes the chosen operator and the same
 * payment details on.
 */
import { useEventPublisher } from '@/core/events';
import { useAppNavigation, type Routes } from '@/shell/navigation';

import { sumPayable } from '../wholeGrosz';
import { getPreviousScreenName } from './getPreviousScreenName';
import { usePaymentTransaction } from './usePaymentTransaction';

/** Starts the payment that a screen was opened for, and tells the operator where the customer came from. */
export function usePaymentStart({ paymentDetails }: Routes['PaymentMethodInfoView']) {
  const navigation = useAppNavigation();
  const { publishPaymentEvent } = useEventPublisher();
  const { startTransaction, isStarting } = usePaymentTransaction();

  const start = (operatorId: string, providerName?: string) => {
    // The event goes out before the start, so it is published whatever comes of the payment. The
    // previous screen is read at the press, not at the render.
    publishPaymentEvent(
      'payment_click',
      getPreviousScreenName(navigation.getState()),
      paymentDetails.map(({ billAccountCode }) => billAccountCode),
      sumPayable(paymentDetails),
      providerName,
    );
    return startTransaction(operatorId, paymentDetails);
  };
  return { start, isStarting };
}
