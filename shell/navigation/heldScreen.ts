import { useSyncExternalStore } from 'react';

import { holdExit } from '@/platform/backButton';

const holds = new Map<object, () => void>();
const listeners = new Set<() => void>();
let waiting: (() => void)[] = [];

const isHeld = () => holds.size > 0;
const tell = () => listeners.forEach((listener) => listener());
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Keeps the customer on the screen in front until the returned function is called: neither the arrow nor the back key
 * leads away, and links wait. With `guardPage` the key is left to the screen itself.
 */
export function holdScreen(holdKeys = holdExit) {
  const hold = {};
  holds.set(hold, holdKeys());
  tell();
  return () => {
    holds.get(hold)?.();
    if (!holds.delete(hold)) return;
    tell();
    if (isHeld()) return;
    const next = waiting;
    waiting = [];
    next.forEach((go) => go());
  };
}

/** Goes somewhere at once, or when the screen in front may be left. */
export const whenFree = (go: () => void) => void (isHeld() ? waiting.push(go) : go());

/** A sign-out waits for nothing, and where else the customer would have gone no longer matters. */
export function releaseAll() {
  waiting = [];
  holds.forEach((release) => release());
  holds.clear();
  tell();
}

export const useIsHeld = () => useSyncExternalStore(subscribe, isHeld, isHeld);
