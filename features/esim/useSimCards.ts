import { useMemo } from 'react';

import { useGetESimEligibility, useGetSimCards } from './api';

/** The customer's cards, and whether they may be exchanged. */
export function useSimCards() {
  const cards = useGetSimCards();
  const eligibility = useGetESimEligibility();
  const simSubscriptions = useMemo(
    () => (cards.data?.accounts ?? []).flatMap(({ subscriptions = [] }) => subscriptions),
    [cards.data],
  );

  return {
    simSubscriptions,
    /** The list could not be had, which does not mean that there is no card. */
    hasFailed: cards.isLoadingError,
    isLoading: cards.isLoading || eligibility.isLoading,
    eligibilityError: eligibility.error,
    refetchCards: () => void cards.refetch(),
    /** Asks again for what could not be had. */
    retry: () => {
      for (const { isError, refetch } of [cards, eligibility]) if (isError) void refetch();
    },
  };
}
