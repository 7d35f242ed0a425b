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
 * accounts tell whether it was taken, also when the same code is refused after that. Without an id, as when an agreement
 * is named by its first invoice, it can be found only as one more.
 */
export function useAddition() {
  const { data: known, refetch } = useGetClientStartupData(true);
  const [before] = useState(() => provedIn(known));
  const isAnswerLost = useRef(false);
  return async (answer: Promise<unknown>, id?: string) => {
    try {
      await answer;
    } catch (error) {
      if (isOutcomeUnknown(error)) isAnswerLost.current = true;
      const now = provedIn(isAnswerLost.current ? (await refetch()).data : undefined);
      const isAdded = id ? now.includes(id) : now.some((one) => !before.includes(one));
      if (!isAdded) throw error;
    }
  };
}
