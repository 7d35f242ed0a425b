/*
 * Shows the present stage of a payment and, while it is pending, passes what is learnt about it to
 * the state machine. The outcome is not kept here: the callbacks send events to the actor, and the
 * new stage comes back as the `outcome` prop.
 */
import { useCallback } from 'react';

import { useTranslation } from '@/core/i18n';
import { useWayBack } from '@/shell/navigation';
import { TransactionStatusBase } from '@/shell/screens';
import { ScrollContainer } from '@/ui-kit';

import { useTransactionActor } from './useTransactionActor';
import { useTransactionStatus } from './useTransactionStatus';

export type TransactionOutcome = 'Pending' | 'Success' | 'Failure' | 'Timeout';

/**
 * These must match the values given as `current`, where the outcomes keep their capital letter and
 * only the wait is spelt `pending`.
 */
const errorStates = ['Failure', 'Timeout'];

/** The wait for the end of a payment, and then how it ended. Nothing leads back to the payment that was made. */
export function TransactionStatusView({ outcome }: { outcome: TransactionOutcome }) {
  const { t } = useTranslation('TransactionStatusView');
  const [{ context }, send] = useTransactionActor();
  const isPending = outcome === 'Pending';

  useTransactionStatus({
    transactionId: context.transactionId,
    isPending,
    onSuccess: () => send('TransactionSuccess'),
    onError: () => send('TransactionFailed'),
    onTimeout: () => send('TransactionTimeout'),
  });
  // The close button and the way back share this function, so both leave by the same `Exit` event.
  const close = useCallback(() => send('Exit'), [send]);
  useWayBack(close);

  return (
    <ScrollContainer>
      <TransactionStatusBase
        current={isPending ? 'pending' : outcome}
        errorStates={errorStates}
        hideRating={isPending}
        translations={{ title: t(`${outcome}.Title`), description: t(`${outcome}.Description`) }}
        onClose={close}
      />
    </ScrollContainer>
  );
}
