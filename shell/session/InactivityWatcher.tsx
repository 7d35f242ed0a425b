import { useCallback, useEffect, useEffectEvent, useRef, type PropsWithChildren } from 'react';

import { ActivityArea } from '@/platform/userActivity';

import { watchInactivity } from './watchInactivity';

type InactivityWatcherProps = PropsWithChildren<{
  /** How long nobody has to do anything, in ms. */
  timeout: number;
  /** False after that time, true with the first touch that follows. */
  onUserActivityChanged: (isActive: boolean) => void;
}>;

/** Tells when nobody has used what is drawn inside for a while. */
export function InactivityWatcher({ timeout, onUserActivityChanged, children }: InactivityWatcherProps) {
  const watch = useRef<ReturnType<typeof watchInactivity>>(undefined);
  const report = useEffectEvent(onUserActivityChanged);

  useEffect(() => {
    const current = watchInactivity(timeout, (isActive) => report(isActive));
    watch.current = current;
    return current.stop;
  }, [timeout]);

  const onActivity = useCallback(() => watch.current?.act(), []);
  return <ActivityArea onActivity={onActivity}>{children}</ActivityArea>;
}
