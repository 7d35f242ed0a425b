import { useQueryClient } from '@tanstack/react-query';

import { useChangeContext } from '@/core/accounts';
import { readApiError, refreshBalances, type ApiError } from '@/core/api';
import { useAppNavigation } from '@/shell/navigation';

import { useTopUpActivation, type TopUpRequest } from '../api/topUps';

/**
 * Orders a top-up on the bill of the selected number; its result takes the screen's place. `explain` says whether it has
 * dealt with a refusal: what it leaves is a failure.
 */
export function useTopUpOrder(explain: (refusal: ApiError, request: TopUpRequest) => boolean) {
  const navigation = useAppNavigation();
  const cache = useQueryClient();
  const { selectedMsisdn = '' } = useChangeContext();
  const { mutateAsync, isLoading } = useTopUpActivation(selectedMsisdn);

  const order = async (request: TopUpRequest) => {
    const { prepaidMsisdn: msisdn } = request;
    try {
      const answer = await mutateAsync(request);
      // The number may be one of the customer's own.
      void refreshBalances(cache);
      navigation.replace('TopUpResultView', { msisdn, result: true, date: answer?.nextTopUpDate });
    } catch (error) {
      if (!explain(readApiError(error), request))
        navigation.replace('TopUpResultView', { msisdn, result: false });
    }
  };
  return { order, isOrdering: isLoading };
}
