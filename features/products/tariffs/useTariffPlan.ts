import { useQueryClient } from '@tanstack/react-query';

import { useChangeContext } from '@/core/accounts';
import { selectTariff, useAppSelector } from '@/core/store';

import { tariffKey, useTariffQuery, type AvailableTariff } from './tariffs';

const none: AvailableTariff[] = [];

/** The tariff plan of the selected number, and the plan that the customer has chosen in its place. */
export function useTariffPlan() {
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const cache = useQueryClient();
  const { data, isFetching, isLoading, isError, refetch } = useTariffQuery(msisdn);
  const tariff = useAppSelector(selectTariff);
  const availableTariffs = data?.availableTariffs ?? none;

  return {
    msisdn,
    currentTariff: data,
    isPendingTariff: data?.status === 'pending',
    availableTariffs,
    numberExpired: data?.accountStatus === 'Restricted',
    /** The first time and every time after. */
    isTariffLoading: isFetching,
    isFirstLoading: isLoading,
    hasFailed: isError,
    refetch,
    tariff,
    /** The terms of the chosen plan, as long as it is on offer. */
    terms: availableTariffs.find(({ id }) => id === tariff?.id)?.documents?.[0],
    /** Something has happened that changes the plan or what is on offer. */
    refreshTariff: () => cache.invalidateQueries({ queryKey: tariffKey(msisdn) }),
  };
}
