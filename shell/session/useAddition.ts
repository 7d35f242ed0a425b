import { useRef, useState } from 'react';

import { isOutcomeUnknown, useGetClientStartupData, type ClientStartupData } from '@/core/api';

/** All that the customer has proved to own. */
const provedIn = ({ accounts = [] }: ClientStartupData = {}) =>
  accounts
    .filter(({ isAuthorized }) => isAuthorized)
    .flatMap(({ billAccountCode, subscriptions = [], agreements = [] }) => [
      billAccountCode,
      ...subscriptions.map(({ msisdn }) => msisdn),
      ...agreements.map(({ id }) => id),
    ]);

/**
 * Adds a number, an agreement or an account. Its code is good only once: where the answer was lost, the customer's
 * accounts tell whether it was taken, also when the same code is refused after that.
 */
export function useAddition() {
  const { data: known, refetch } = useGetClientStartupData(true);
  const [before] = useState(() => provedIn(known));
  const isAnswerLost = useRef(false);
  return async (id: string, answer: Promise<unknown>) => {
    try {
      await answer;
    } catch (error) {
      if (isOutcomeUnknown(error)) isAnswerLost.current = true;
      const now = provedIn(isAnswerLost.current ? (await refetch()).data : undefined);
      // Whoever names an agreement by its first invoice finds it only as one more.
      if (!now.some((one) => one === id || !before.includes(one))) throw error;
    }
  };
}
