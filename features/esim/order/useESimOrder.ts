import { isOutcomeUnknown } from '@/core/api';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useSelectedCard } from '../useSimCards';
import { useSimChangeMutation, useSimDocumentsMutation } from './api';

/** Accepts the terms and orders the exchange of a card. From then on there is only the way to the new one. */
export function useESimOrder(msisdn: string) {
  const navigation = useAppNavigation();
  const cardBefore = useSelectedCard()?.simCardNumber;
  const terms = useSimDocumentsMutation(msisdn);
  const change = useSimChangeMutation(msisdn);
  return useSubmission(
    {
      key: ['e-sim-order', msisdn],
      run: async ({ email }: { email: string }) => {
        await terms.run({ msisdn, email });
        await change.run().catch((error: unknown) => {
          // Without an answer the order may have been taken, and the card be dying: the wait finds out.
          if (!isOutcomeUnknown(error)) throw error;
        });
      },
    },
    {
      holds: true,
      onDone: () => {
        navigation.popTo('AuthenticatedHomeView');
        navigation.navigate('GenerateESimView', { cardBefore });
      },
      onFailed: () => navigation.navigate('DataLoadErrorView', { onPress: () => navigation.goBack() }),
    },
  );
}
