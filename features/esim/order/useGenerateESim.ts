import { useEffect, useRef } from 'react';

import { useAppNavigation, useWayBack } from '@/shell/navigation';

import { useGetESimStatus } from './api';
import { endExchange, holdExchange } from '../exchangeHold';
import { buildErrorResponse } from '../failure/eSimErrors';
import { useSelectedNumber } from '../useSelectedNumber';

/** The wait ends when more answers than this have not told how it went, or more requests in a row have failed. */
const ESIM_PENDING_FETCH_COUNT = 5;
const MOST_FAILURES = 3;
const FETCH_INTERVAL = 3000;

const stay = () => undefined;

/** Waits until the operator has made the profile, then goes on. */
export function useGenerateESim() {
  const navigation = useAppNavigation();
  const msisdn = useSelectedNumber();
  const answers = useRef(0);
  const failures = useRef(0);
  useEffect(holdExchange, []);
  useWayBack(stay);

  const giveUp = (canStillCome: boolean) => {
    navigation.replace('ESimErrorView', { error: buildErrorResponse('sim_exchange_problem'), canStillCome });
    endExchange();
  };

  useGetESimStatus(msisdn, {
    enabled: msisdn !== '',
    refetchInterval: FETCH_INTERVAL,
    onSuccess: ({ status }) => {
      failures.current = 0;
      answers.current++;
      if (status === 'success') navigation.replace('EsimFileView');
      else if (status === 'error') giveUp(false);
      else if (answers.current > ESIM_PENDING_FETCH_COUNT) giveUp(true);
    },
    onError: () => {
      failures.current++;
      if (failures.current > MOST_FAILURES) giveUp(true);
    },
  });
}
