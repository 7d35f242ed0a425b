import { selectTariff, useAppSelector } from '@/core/store';

import { useTariffQuery, type AvailableTariff } from './api';

const none: AvailableTariff[] = [];

/** The tariff plan of a number. Where the customer agrees to a fee, the screen asks what it is now. */
export function useTariffPlan(msisdn: string, showsFee = false) {
  const { data, isLoading, isLoadingError, isFetchedAfterMount, refetch } = useTariffQuery(
    msisdn,
    showsFee ? { staleTime: 0 } : undefined,
  );
  const isPendingTariff = data?.status === 'pending';
  return {
    currentTariff: data,
    isPendingTariff,
    /** None while a change is under way, whatever the operator lists. */
    availableTariffs: (!isPendingTariff && data?.availableTariffs) || none,
    numberExpired: data?.accountStatus === 'Restricted',
    isTariffLoading: showsFee ? !isFetchedAfterMount : isLoading,
    hasFailed: isLoadingError,
    refetch,
  };
}

/** The plan that the customer has chosen in place of the present one, as it is on offer now. */
export function useChosenTariff({ availableTariffs, isTariffLoading }: ReturnType<typeof useTariffPlan>) {
  const chosen = useAppSelector(selectTariff);
  const newest = availableTariffs.find(({ id }) => id === chosen?.id);
  return {
    tariff: newest ?? chosen,
    isGone: !isTariffLoading && !newest,
    /** It has changed since the customer saw it. */
    hasNewFee: newest !== undefined && newest.changePrice !== chosen?.changePrice,
  };
}
