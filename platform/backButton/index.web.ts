import { addHandler, holdPresses, setFallback } from './backPresses';

export const onBackPress = (handler: () => boolean): (() => void) => addHandler(handler);

export const setBackFallback = (fallback: () => boolean): void => setFallback(fallback);

/** The browser itself asks before it reloads or closes the page, until the returned function is called. */
export function guardPage(): () => void {
  // A new function for each call: a shared one would be registered once, and gone after the first release.
  const ask = (event: Event) => event.preventDefault();
  globalThis.addEventListener?.('beforeunload', ask);
  return () => globalThis.removeEventListener?.('beforeunload', ask);
}

export function holdExit(): () => void {
  const releases = [holdPresses(), guardPage()];
  return () => releases.forEach((release) => release());
}
