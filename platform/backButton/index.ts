import { BackHandler } from 'react-native';

/** The newest handler is asked first; one that returns true has dealt with the press. */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/**
 * Goes back where no handler takes the press; true when there was somewhere to go, otherwise the app is left.
 * On the phone the navigation does this by itself.
 */
export const setBackFallback = (_fallback: () => boolean): void => undefined;

/** A phone's app has no page that could be reloaded. */
export const guardPage = (): (() => void) => () => undefined;

/** Nothing leads out of the screen until the returned function is called: the newest handler takes every press. */
export const holdExit = (): (() => void) => onBackPress(() => true);
