import { useEffect, useEffectEvent } from 'react';

import { isOutcomeUnknown } from '@/core/api';
import { useMessageHandler } from '@/shell/inbox';

import { usePaymentTransactionStatusQuery, type PaymentTransactionStatus } from './api';

/** How often the operator is asked, in ms, and after how many answers no more. */
export const PAYMENT_PENDING_FETCH_INTERVAL = 19_000;
export const PAYMENT_PENDING_FETCH_COUNT = 3;
/** How long the customer is kept waiting, in ms. */
export const PAYMENT_PENDING_FETCH_TIMEOUT = 40_000;

interface TransactionStatusOptions {
  transactionId: string;
  isPending: boolean;
  onSuccess: () => void;
  onError: () => void;
  onTimeout: () => void;
}

export const hasEnded = (answer: PaymentTransactionStatus | undefined) =>
  answer?.status === 'success' || answer?.status === 'error';

/** Waits for the end of a payment: the operator's answer, or no word in time. */
export function useTransactionStatus({
  transactionId,
  isPending,
  onSuccess,
  onError,
  onTimeout,
}: TransactionStatusOptions) {
  const { refetch } = usePaymentTransactionStatusQuery(transactionId, {
    enabled: isPending,
    refetchInterval: (answer, answers) =>
      answers <= PAYMENT_PENDING_FETCH_COUNT && !hasEnded(answer) && PAYMENT_PENDING_FETCH_INTERVAL,
    onSuccess: ({ status }) => {
      if (status === 'success') onSuccess();
      if (status === 'error') onError();
    },
    // A connection that was lost on the way back from the page may return in time.
    onError: (error) => {
      if (!isOutcomeUnknown(error)) onTimeout();
    },
  });

  // A message does not say which payment it is about, and it may be somebody's top-up: the operator is asked.
  useMessageHandler(({ data }) => {
    if (isPending && data?.['operation'] === 'payment') void refetch();
  });

  const giveUp = useEffectEvent(onTimeout);
  useEffect(() => {
    const timer = setTimeout(giveUp, PAYMENT_PENDING_FETCH_TIMEOUT);
    return () => clearTimeout(timer);
  }, []);
}
