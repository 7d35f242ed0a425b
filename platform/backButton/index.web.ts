import { addHandler, holdPresses, setFallback } from './backPresses';

export const onBackPress = (handler: () => boolean): (() => void) => addHandler(handler);

export const setBackFallback = (fallback: () => boolean): void => setFallback(fallback);

const ask = (event: Event) => event.preventDefault();

/** The browser itself asks before it reloads or closes the page. */
export function holdExit(): () => void {
  const release = holdPresses();
  globalThis.addEventListener?.('beforeunload', ask);
  return () => {
    release();
    globalThis.removeEventListener?.('beforeunload', ask);
  };
}
