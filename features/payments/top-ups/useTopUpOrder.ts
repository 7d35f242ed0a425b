import { readApiError, type ApiError, type Change } from '@/core/api';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useTopUpsQuery, type TopUpRequest } from './api';

interface TopUpOrderOptions {
  /** Says whether it has dealt with a refusal: what it leaves is a failure. */
  explain: (refusal: ApiError, request: TopUpRequest) => boolean;
  /** For a number that the operator does not serve. */
  onUnknownNumber?: () => void;
}

const countSame = (
  { topUps = [] }: NonNullable<ReturnType<typeof useTopUpsQuery>['data']>,
  { prepaidMsisdn, amount, type }: TopUpRequest,
) =>
  topUps.filter((one) => one.prepaidMsisdn === prepaidMsisdn && one.amount === amount && one.type === type)
    .length;

/** Orders a top-up on the bill of `payer`; its result takes the screen's place. No answer means that the number cannot be topped up. */
export function useTopUpOrder(
  payer: string,
  change: Change<TopUpRequest, { nextTopUpDate?: string } | undefined>,
  { explain, onUnknownNumber }: TopUpOrderOptions,
) {
  const navigation = useAppNavigation();
  const { data: before, refetch } = useTopUpsQuery(payer, payer !== '');
  const { submit, isSubmitting } = useSubmission(change, {
    holds: true,
    ifUnknown: {
      place: 'topUps',
      find: async (request) => {
        const { data: after } = await refetch();
        return before && after && countSame(after, request) > countSame(before, request) ? {} : undefined;
      },
    },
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
