import { useRef } from 'react';

import { isOutcomeUnknown, useGetClientStartupData, type ClientStartupData } from '@/core/api';

const holds = ({ accounts = [] }: ClientStartupData, id: string) =>
  accounts.some(
    ({ isAuthorized, billAccountCode, subscriptions = [], agreements = [] }) =>
      isAuthorized &&
      [
        billAccountCode,
        ...subscriptions.map(({ msisdn }) => msisdn),
        ...agreements.map((one) => one.id),
      ].includes(id),
  );

/**
 * Adds a number, an agreement or an account. Its code is good only once: where the answer was lost, the customer's
 * accounts tell whether it was taken, also when the same code is refused after that.
 */
export function useAddition() {
  const { refetch } = useGetClientStartupData(true);
  const isAnswerLost = useRef(false);
  return async (id: string, answer: Promise<unknown>) => {
    try {
      await answer;
    } catch (error) {
      if (isOutcomeUnknown(error)) isAnswerLost.current = true;
      const { data = {} } = isAnswerLost.current ? await refetch() : {};
      if (!holds(data, id)) throw error;
    }
  };
}
