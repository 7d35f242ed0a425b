/*
 * Polls the shown consents every five seconds until the chosen one has a state other than
 * 'no_info'. That state is then kept, the polling ends, and the data that depends on consents is
 * marked stale.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { makeStale, touchedBy } from '@/core/api';

import { stateOf, type ConsentState } from './api';
import { useConsentsActor } from './useConsentsActor';
import { useShownConsents } from './useShownConsents';

const INTERVAL = 5000;

/** Asks again and again until the operator has made up its mind about a consent. Nothing until then. */
export function useConsentsResult() {
  const cache = useQueryClient();
  const [{ context }] = useConsentsActor();
  const id = context.consent?.id;
  const { refetch } = useShownConsents(context.holder);
  const [state, setState] = useState<ConsentState>();

  useEffect(() => {
    // A stored state is a settled one, so it ends the polling: the cleanup has cleared the old
    // timer, and no new one is set.
    if (state) return;
    const ask = async () => {
      try {
        const { data } = await refetch({ throwOnError: true });
        const consent = data?.consents?.find((one) => one.id === id);
        // Returning without storing anything leaves the timer running, so the next tick asks
        // again. A consent missing from the list is treated like an undecided one.
        if (!consent || stateOf(consent) === 'no_info') return;
        setState(stateOf(consent));
        makeStale(cache, touchedBy.consents);
      } catch (error) {
        console.warn('Error during refetching consents:', error);
      }
    };
    const timer = setInterval(() => void ask(), INTERVAL);
    return () => clearInterval(timer);
  }, [state, refetch, id, cache]);

  return { state, refetch };
}
