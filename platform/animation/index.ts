import type { ScreenEvents } from './types';

/** Whether animations can run beside the app's own thread. */
export const hasNativeDriver: boolean = true;

/** Runs each time that the screen has come to rest in front. */
export const onArrival = (screen: ScreenEvents, run: () => void): (() => void) =>
  screen.addListener('transitionEnd', run);
