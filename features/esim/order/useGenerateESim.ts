import { useRef, useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useAppNavigation, useWayBack, type Routes } from '@/shell/navigation';

import { useGetESimStatus } from './api';
import { buildErrorResponse } from '../failure/eSimErrors';
import { useLeaveExchange } from '../useLeaveExchange';
import { useSelectedNumber } from '../useSelectedNumber';

/** The wait pauses when more answers than this have not told how it went, or more requests in a row have failed. */
const ESIM_PENDING_FETCH_COUNT = 5;
const MOST_FAILURES = 3;
const FETCH_INTERVAL = 3000;

const stay = () => undefined;

/** Waits until the operator has made the profile, then goes on. */
export function useGenerateESim(order: Routes['GenerateESimView']) {
  const { t } = useTranslation('GenerateESimView');
  const navigation = useAppNavigation();
  const msisdn = useSelectedNumber();
  const leaveExchange = useLeaveExchange();
  const answers = useRef(0);
  const failures = useRef(0);
  const [isPaused, setPaused] = useState(false);

  const waitOn = () => {
    answers.current = 0;
    failures.current = 0;
    setPaused(false);
  };
  const leave = () =>
    showSystemAlert(t('Leave.Title'), t('Leave.Description'), [
      { text: t('Leave.Confirm'), style: 'destructive', onPress: leaveExchange },
      { text: t('Leave.WaitOn'), onPress: waitOn },
    ]);
  useWayBack(isPaused ? leave : stay);

  const giveUp = () =>
    navigation.replace('ESimErrorView', { error: buildErrorResponse('sim_exchange_problem') });

  useGetESimStatus(msisdn, {
    enabled: msisdn !== '' && !isPaused,
    refetchInterval: FETCH_INTERVAL,
    onSuccess: ({ status }) => {
      // What a link has opened above stays: the next answer after the customer's return tells the same.
      if (!navigation.isFocused()) return;
      failures.current = 0;
      answers.current++;
      if (status === 'success') navigation.replace('EsimFileView', order);
      else if (status === 'error') giveUp();
      else if (answers.current > ESIM_PENDING_FETCH_COUNT) setPaused(true);
    },
    // The operator may know nothing of the order yet, whose own answer was lost.
    onError: () => {
      if (!navigation.isFocused()) return;
      failures.current++;
      if (failures.current > MOST_FAILURES) setPaused(true);
    },
  });

  return { isPaused, waitOn, leave };
}
