import { useSyncExternalStore, type ReactElement } from 'react';

let lasting: ReactElement | undefined;
const redraws = new Set<() => void>();

function show(toast: ReactElement | undefined) {
  lasting = toast;
  redraws.forEach((redraw) => redraw());
}

const subscribe = (redraw: () => void) => {
  redraws.add(redraw);
  return () => void redraws.delete(redraw);
};

/** Shows a toast until the function that it gives is called. */
export function keepToast(toast: ReactElement) {
  show(toast);
  return () => show(undefined);
}

/** The toast that is to last. It needs a place of its own, or it would keep a button covered. */
export const useLastingToast = () => useSyncExternalStore(subscribe, () => lasting);
