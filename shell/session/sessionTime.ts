import { selectAppMovedToBackgroundTimestamp, selectLoggedIn, store } from '@/core/store';

/** How long a session lasts without the customer, in the app or outside it. */
export const appTimeout = 900_000;

/** Whether the customer is signed in, but has been in other apps for too long, or nobody knows: the clock was set back. */
export function isSessionOver() {
  const leftAt = selectAppMovedToBackgroundTimestamp(store.getState());
  return (
    selectLoggedIn(store.getState()) && leftAt !== undefined && Math.abs(Date.now() - leftAt) > appTimeout
  );
}
