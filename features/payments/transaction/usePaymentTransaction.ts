/*
 * Reports the click, submits the payment details for the chosen operator and opens the transaction
 * screens with the url and id from the answer. A failed submission and an answer that lacks either
 * value end on the same error screen, whose `onPress` returns to the top of the stack.
 */
import { useEventPublisher } from '@/core/events';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation, type Routes } from '@/shell/navigation';

import { sumPayable } from '../wholeGrosz';
import { getPreviousScreenName } from './getPreviousScreenName';
import { usePaymentTransactionMutation } from './api';

/** Starts the payment that a screen was opened for, and tells the operator where the customer came from. */
export function usePaymentTransaction({ paymentDetails }: Routes['PaymentMethodInfoView']) {
  const navigation = useAppNavigation();
  const { publishPaymentEvent } = useEventPublisher();
  const showFailure = () =>
    navigation.navigate('DataLoadErrorView', { onPress: () => navigation.popToTop() });

  const { submit, isSubmitting } = useSubmission(usePaymentTransactionMutation(), {
    holds: true,
    onDone: ({ url, transactionId }) => {
      // An empty string counts as missing too, so the page is not opened without an id or a url.
      if (!url || !transactionId) return showFailure();
      navigation.navigate('TransactionGroup', { transactionId, transactionUrl: url });
    },
    onFailed: showFailure,
  });

  const start = (operatorId: string, providerName?: string) => {
    publishPaymentEvent(
      'payment_click',
      getPreviousScreenName(navigation.getState()),
      paymentDetails.map(({ billAccountCode }) => billAccountCode),
      sumPayable(paymentDetails),
      providerName,
    );
    submit({ operatorId, items: paymentDetails });
  };
  return { start, isStarting: isSubmitting };
}
