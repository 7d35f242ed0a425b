import { useEffect, useEffectEvent } from 'react';

import { onUserActivity } from '@/platform/userActivity';

import { watchInactivity } from './watchInactivity';

/** Tells false when nobody has used the app for the given time, in ms, and true with the first touch that follows. */
export function useInactivityWatcher(timeout: number, onUserActivityChanged: (isActive: boolean) => void) {
  const report = useEffectEvent(onUserActivityChanged);
  useEffect(() => {
    const { act, stop } = watchInactivity(timeout, (isActive) => report(isActive));
    const stopListening = onUserActivity(act);
    return () => {
      stopListening();
      stop();
    };
  }, [timeout]);
}
