import { isOutcomeUnknown } from '@/core/api';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { holdExchange } from '../exchangeHold';
import { useExchangeUnderWay } from '../useExchangeUnderWay';
import { useSimChangeMutation, useSimDocumentsMutation } from './api';

/** Accepts the terms and orders the exchange of a card. From then on there is only the way to the new one. */
export function useESimOrder(msisdn: string) {
  const navigation = useAppNavigation();
  const { remember, forget } = useExchangeUnderWay();
  const terms = useSimDocumentsMutation(msisdn);
  const change = useSimChangeMutation(msisdn);
  return useSubmission(
    {
      key: ['e-sim-order', msisdn],
      run: async ({ email }: { email: string }) => {
        await terms.run({ msisdn, email });
        // The app may be closed before there is an answer.
        remember();
        await change.run().catch((error: unknown) => {
          // Without an answer the order may have been taken, and the card be dying: the wait finds out.
          if (isOutcomeUnknown(error)) return;
          forget();
          throw error;
        });
      },
    },
    {
      holds: true,
      onDone: () => {
        // Before the order lets go: a link that waits would lead away from the card.
        holdExchange();
        navigation.popTo('AuthenticatedHomeView');
        navigation.navigate('GenerateESimView');
      },
      onFailed: () => navigation.navigate('DataLoadErrorView', { onPress: () => navigation.goBack() }),
    },
  );
}
