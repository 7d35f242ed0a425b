import type { ViewProps } from 'react-native';

const events = ['pointerdown', 'pointermove', 'touchmove', 'wheel', 'keydown'] as const;
const options = { capture: true, passive: true };

/** In a browser the document hears all screens. */
export const activityProps: ViewProps = {};

/** A computer is used without a touch: keys, wheel and pointer count as well, wherever in the page. */
export function onUserActivity(listener: () => void): () => void {
  // A new function for each call: a shared one would be registered once, and gone after the first release.
  const act = () => listener();
  events.forEach((name) => document.addEventListener(name, act, options));
  return () => events.forEach((name) => document.removeEventListener(name, act, options));
}
