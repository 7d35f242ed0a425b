import { addHandler, holdPresses, setFallback } from './backPresses';

export const onBackPress = (handler: () => boolean): (() => void) => addHandler(handler);

export const setBackFallback = (fallback: () => boolean): void => setFallback(fallback);

const ask = (event: Event) => event.preventDefault();

/** The browser itself asks before it reloads or closes the page, until the returned function is called. */
export function guardPage(): () => void {
  globalThis.addEventListener?.('beforeunload', ask);
  return () => globalThis.removeEventListener?.('beforeunload', ask);
}

export function holdExit(): () => void {
  const releases = [holdPresses(), guardPage()];
  return () => releases.forEach((release) => release());
}
