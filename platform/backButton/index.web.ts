import { addHandler, setFallback } from './backPresses';

export const onBackPress = (handler: () => boolean): (() => void) => addHandler(handler);

export const setBackFallback = (fallback: () => boolean): void => setFallback(fallback);
