import type { ScreenEvents } from './types';

/** A browser moves everything on the page's one thread. */
export const hasNativeDriver: boolean = false;

/** A browser shows screens without a transition: in front is at rest. */
export function onArrival(screen: ScreenEvents, run: () => void): () => void {
  if (screen.isFocused()) run();
  return screen.addListener('focus', run);
}
