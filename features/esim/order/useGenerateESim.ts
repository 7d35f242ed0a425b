import { useEffect, useRef, useState } from 'react';

import { ApiErrorKind, readApiError } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useAppNavigation, useWayBack } from '@/shell/navigation';

import { useGetESimStatus } from './api';
import { endExchangeHold, holdExchange } from '../exchangeHold';
import { buildErrorResponse } from '../failure/eSimErrors';
import { useExchangeUnderWay } from '../useExchangeUnderWay';
import { useLeaveExchange } from '../useLeaveExchange';
import { useSelectedNumber } from '../useSelectedNumber';

/** The wait pauses when more answers than this have not told how it went, or more requests in a row have failed. */
const ESIM_PENDING_FETCH_COUNT = 5;
const MOST_FAILURES = 3;
const FETCH_INTERVAL = 3000;

/** An order whose answer was lost is known to the operator by then, or was never taken. */
const TIME_TO_TAKE_AN_ORDER = 15 * 60_000;
const NOT_FOUND = 404;

/** What the operator has not made in three days will not come, and is not to be offered for ever. */
const TIME_TO_MAKE_A_PROFILE = 3 * 24 * 60 * 60_000;

const stay = () => undefined;

/** Waits until the operator has made the profile, then goes on. */
export function useGenerateESim() {
  const { t } = useTranslation('GenerateESimView');
  const navigation = useAppNavigation();
  const msisdn = useSelectedNumber();
  const leaveExchange = useLeaveExchange();
  const { exchange, forget } = useExchangeUnderWay();
  const answers = useRef(0);
  const failures = useRef(0);
  const [isPaused, setPaused] = useState(false);
  useEffect(holdExchange, []);

  const waitOn = () => {
    answers.current = 0;
    failures.current = 0;
    setPaused(false);
  };
  const goHome = () => {
    leaveExchange();
    endExchangeHold();
  };
  const leave = () =>
    showSystemAlert(t('Leave.Title'), t('Leave.Description'), [
      { text: t('Leave.Confirm'), style: 'destructive', onPress: goHome },
      { text: t('Leave.WaitOn'), onPress: waitOn },
    ]);
  useWayBack(isPaused ? leave : stay);

  const giveUp = () => {
    forget();
    navigation.replace('ESimErrorView', { error: buildErrorResponse('sim_exchange_problem') });
    endExchangeHold();
  };
  const isOlderThan = (time: number) => exchange !== undefined && Date.now() - exchange.orderedAt > time;
  const pause = (isHopeless: boolean) => (isHopeless ? giveUp() : setPaused(true));

  useGetESimStatus(msisdn, {
    enabled: msisdn !== '' && !isPaused,
    refetchInterval: FETCH_INTERVAL,
    onSuccess: ({ status }) => {
      failures.current = 0;
      answers.current++;
      if (status === 'success') navigation.replace('EsimFileView');
      else if (status === 'error') giveUp();
      else if (answers.current > ESIM_PENDING_FETCH_COUNT) pause(isOlderThan(TIME_TO_MAKE_A_PROFILE));
    },
    onError: (error) => {
      failures.current++;
      if (failures.current <= MOST_FAILURES) return;
      const { kind, status } = readApiError(error);
      const isUnknown = kind === ApiErrorKind.REFUSED && status === NOT_FOUND;
      pause(isUnknown && isOlderThan(TIME_TO_TAKE_AN_ORDER));
    },
  });

  return { isPaused, waitOn, leave };
}
