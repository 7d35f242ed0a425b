import type { ScrollView } from 'react-native';

/** A phone moves through options by itself. */
export const arrowKeys: object = {};

/** A phone's keyboard scrolls by itself. */
export const updateScrollStop = (_scroll: Pick<ScrollView, 'getScrollableNode'> | null): void => undefined;
