import { useQueryClient } from '@tanstack/react-query';

import { selectTariff, useAppSelector } from '@/core/store';

import { tariffKey, useTariffQuery, type AvailableTariff } from './api';

const none: AvailableTariff[] = [];

/** The tariff plan of a number. */
export function useTariffPlan(msisdn: string) {
  const cache = useQueryClient();
  const { data, isFetching, isLoading, isError, refetch } = useTariffQuery(msisdn);
  return {
    currentTariff: data,
    isPendingTariff: data?.status === 'pending',
    availableTariffs: data?.availableTariffs ?? none,
    numberExpired: data?.accountStatus === 'Restricted',
    /** The first time and every time after. */
    isTariffLoading: isFetching,
    isFirstLoading: isLoading,
    hasFailed: isError,
    refetch,
    /** Something has happened that changes the plan or what is on offer. */
    refreshTariff: () => cache.invalidateQueries({ queryKey: tariffKey(msisdn) }),
  };
}

/** The plan that the customer has chosen in place of the present one. */
export const useChosenTariff = () => useAppSelector(selectTariff);
