/*
 * Polls the consents of the chosen holder every five seconds and hands out the state of the chosen
 * consent once it is settled.
 */
import { useEffect, useState } from 'react';

import type { ConsentState } from './api/clientConsents';
import { useConsents, useConsentsActor } from './useConsents';

const INTERVAL = 5000;

/** Asks again and again until the operator has made up its mind about a consent. Nothing until then. */
export function useChangedState() {
  const [{ context }] = useConsentsActor();
  const id = context.consent?.id;
  const { refetch } = useConsents(context.holder);
  const [state, setState] = useState<ConsentState>();
  // A consent absent from the list also gives undefined and keeps the polling on. As the effect
  // depends on this flag and not on the state, an answer of 'no_info' does not restart the timer.
  const isWaiting = state === undefined || state === 'no_info';

  useEffect(() => {
    if (!isWaiting) return;
    const ask = async () => {
      try {
        // Without throwOnError a failed refetch would resolve as usual and the catch would see
        // nothing.
        const { data } = await refetch({ throwOnError: true });
        setState(data?.consents?.find((consent) => consent.id === id)?.state);
      } catch (error) {
        console.warn('Error during refetching consents:', error);
      }
    };
    const timer = setInterval(() => void ask(), INTERVAL);
    return () => clearInterval(timer);
  }, [isWaiting, refetch, id]);

  return { state: isWaiting ? undefined : state, refetch };
}
