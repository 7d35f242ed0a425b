import { useEffect, useEffectEvent, type ReactNode } from 'react';

import type { ActivityAreaProps } from './types';

export type { ActivityAreaProps } from './types';

const events = ['pointerdown', 'pointermove', 'touchmove', 'wheel', 'keydown'] as const;
const options = { capture: true, passive: true };

/** A computer is used without a touch: keys, wheel and pointer count as well, wherever in the page. */
export function ActivityArea({ children, onActivity }: ActivityAreaProps): ReactNode {
  const act = useEffectEvent(onActivity);
  useEffect(() => {
    const listener = () => act();
    events.forEach((name) => document.addEventListener(name, listener, options));
    return () => events.forEach((name) => document.removeEventListener(name, listener, options));
  }, []);
  return children;
}
