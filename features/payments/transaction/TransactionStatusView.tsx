import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { refreshBalances } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { TransactionStatusBase } from '@/shell/screens';
import { ScrollContainer } from '@/ui-kit';

import { useTransactionActor } from './useTransactionActor';
import { useTransactionStatus } from './useTransactionStatus';

export type TransactionOutcome = 'Pending' | 'Success' | 'Failure' | 'Timeout';

const errorStates = ['Failure', 'Timeout'];

/** The wait for the end of a payment, and then how it ended. */
export function TransactionStatusView({ outcome }: { outcome: TransactionOutcome }) {
  const { t } = useTranslation('TransactionStatusView');
  const cache = useQueryClient();
  const [{ context }, send] = useTransactionActor();
  const isPending = outcome === 'Pending';

  useTransactionStatus({
    transactionId: context.transactionId,
    isPending,
    onSuccess: () => send('TransactionSuccess'),
    onError: () => send('TransactionFailed'),
    onTimeout: () => send('TransactionTimeout'),
  });

  // However the wait ends, the money may have moved.
  useEffect(() => (isPending ? () => void refreshBalances(cache) : undefined), [isPending, cache]);

  return (
    <ScrollContainer>
      <TransactionStatusBase
        current={isPending ? 'pending' : outcome}
        errorStates={errorStates}
        hideRating={isPending}
        translations={{ title: t(`${outcome}.Title`), description: t(`${outcome}.Description`) }}
        onClose={() => send('Exit')}
      />
    </ScrollContainer>
  );
}
