import { useRef } from 'react';

import { useAppNavigation } from '@/shell/navigation';

import { useGetESimStatus } from '../api/profile';
import { buildErrorResponse } from '../failure/eSimErrors';
import { useSelectedNumber } from '../useSelectedNumber';

/** The wait ends when more answers than this have not told how it went. */
const ESIM_PENDING_FETCH_COUNT = 5;
const FETCH_INTERVAL = 3000;

/** Waits until the operator has made the profile, then goes on. */
export function useGenerateESim() {
  const navigation = useAppNavigation();
  const msisdn = useSelectedNumber();
  const answers = useRef(0);

  const giveUp = () =>
    navigation.replace('ESimErrorView', { error: buildErrorResponse('sim_exchange_problem') });

  useGetESimStatus(msisdn, {
    enabled: msisdn !== '',
    refetchInterval: FETCH_INTERVAL,
    onSuccess: ({ status }) => {
      answers.current++;
      if (status === 'success') navigation.replace('EsimFileView');
      else if (status === 'error' || answers.current > ESIM_PENDING_FETCH_COUNT) giveUp();
    },
    onError: giveUp,
  });
}
