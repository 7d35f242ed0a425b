import { addHandler, holdPresses, setFallback } from './backPresses';

export const onBackPress = (handler: () => boolean): (() => void) => addHandler(handler);

export const setBackFallback = (fallback: () => boolean): void => setFallback(fallback);

/** The browser itself asks before it reloads or closes the page, until the returned function is called. */
export function guardPage(): () => void {
  // Of its own: the same listener twice would be one, and leave with the first that lets go.
  const ask = (event: Event) => event.preventDefault();
  globalThis.addEventListener?.('beforeunload', ask);
  return () => globalThis.removeEventListener?.('beforeunload', ask);
}

export function holdExit(): () => void {
  const releases = [holdPresses(), guardPage()];
  return () => releases.forEach((release) => release());
}
