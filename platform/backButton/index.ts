import { BackHandler } from 'react-native';

/** The newest handler is asked first; one that returns true has dealt with it. */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** What happens when no handler takes it: here the system leaves the app. */
export const setBackFallback = (_fallback: () => void): void => undefined;
