import { selectSelectedSubscription, useAppSelector } from '@/core/store';

import { useGetESimEligibility, useGetSimCards } from './api';

/** The card that the selected number has now: it may have got another one since it was selected. */
export function useSelectedCard() {
  const selected = useAppSelector(selectSelectedSubscription);
  const { data } = useGetSimCards();
  return data?.find(({ msisdn }) => msisdn === selected?.msisdn) ?? selected;
}

/** The customer's cards, and whether they may be exchanged. */
export function useSimCards() {
  const cards = useGetSimCards();
  const eligibility = useGetESimEligibility();

  return {
    simSubscriptions: cards.data ?? [],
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
