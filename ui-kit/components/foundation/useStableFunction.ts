import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Gives a function an identity that never changes: a long list that holds it is not drawn anew because the screen
 * around it was. Each call runs the function that was handed in last.
 */
export function useStableFunction<Args extends unknown[]>(run: (...args: Args) => void) {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
