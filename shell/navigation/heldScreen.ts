import { useSyncExternalStore } from 'react';

import { holdExit } from '@/platform/backButton';

interface Hold {
  letGo: () => void;
  holdsBack: boolean;
}

const holds = new Map<object, Hold>();
const listeners = new Set<() => void>();
let waiting: (() => void)[] = [];

const isHeld = () => holds.size > 0;
const isBackHeld = () => [...holds.values()].some(({ holdsBack }) => holdsBack);
const tell = () => listeners.forEach((listener) => listener());
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Keeps the customer on the screen in front until the returned function is called: neither the arrow nor the back key
 * leads away, and links wait. With `guardPage` only links wait: arrow and key are left to the screen itself.
 */
export function holdScreen(holdKeys = holdExit) {
  const hold = {};
  holds.set(hold, { letGo: holdKeys(), holdsBack: holdKeys === holdExit });
  tell();
  return () => {
    holds.get(hold)?.letGo();
    if (!holds.delete(hold)) return;
    tell();
    setTimeout(followNext);
  };
}

/** One by one: a screen starts with what is selected when it is first drawn, and the next link may select something else. */
function followNext() {
  if (isHeld()) return;
  waiting.shift()?.();
  if (waiting.length > 0) setTimeout(followNext);
}

/** Goes somewhere at once, or when the screen in front may be left: `go` hears whether it had to wait. */
export const whenFree = (go: (hasWaited: boolean) => void) =>
  void (isHeld() ? waiting.push(() => go(true)) : go(false));

/** A sign-out waits for nothing, and where else the customer would have gone no longer matters. */
export function releaseAll() {
  waiting = [];
  holds.forEach(({ letGo }) => letGo());
  holds.clear();
  tell();
}

/** Whether the way back waits. */
export const useIsBackHeld = () => useSyncExternalStore(subscribe, isBackHeld, isBackHeld);
