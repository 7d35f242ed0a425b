import { readApiError, type ApiError, type Change } from '@/core/api';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import type { TopUpRequest } from './api';

interface TopUpOrderOptions {
  /** Says whether it has dealt with a refusal: what it leaves is a failure. */
  explain: (refusal: ApiError, request: TopUpRequest) => boolean;
  /** For a number that the operator does not serve. */
  onUnknownNumber?: () => void;
}

/** Orders a top-up; its result takes the screen's place. No answer means that the number cannot be topped up. */
export function useTopUpOrder(
  change: Change<TopUpRequest, { nextTopUpDate?: string } | undefined>,
  { explain, onUnknownNumber }: TopUpOrderOptions,
) {
  const navigation = useAppNavigation();
  const { submit, isSubmitting } = useSubmission(change, {
    holds: true,
    onDone: (answer, { prepaidMsisdn: msisdn }) => {
      if (answer) navigation.replace('TopUpResultView', { msisdn, result: true, date: answer.nextTopUpDate });
      else onUnknownNumber?.();
    },
    onFailed: (error, request) => {
      if (!explain(readApiError(error), request))
        navigation.replace('TopUpResultView', { msisdn: request.prepaidMsisdn, result: false });
    },
  });
  return { order: submit, isOrdering: isSubmitting };
}
