import { useSyncExternalStore, type ReactElement } from 'react';

let lasting: readonly ReactElement[] = [];
const redraws = new Set<() => void>();

function show(toasts: readonly ReactElement[]) {
  lasting = toasts;
  redraws.forEach((redraw) => redraw());
}

const subscribe = (redraw: () => void) => {
  redraws.add(redraw);
  return () => void redraws.delete(redraw);
};

/** Shows a toast until the function that it gives is called. */
export function keepToast(toast: ReactElement) {
  show([...lasting, toast]);
  return () => show(lasting.filter((one) => one !== toast));
}

/** The toasts that are to last. They need a place of their own, or they would keep a button covered. */
export const useLastingToasts = () => useSyncExternalStore(subscribe, () => lasting);
