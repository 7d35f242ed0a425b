/*
 * Turns scroll events into a flag that is true while the visible area ends within 20 of the end of
 * the content. It starts false, so even content shorter than the screen needs a first scroll
 * event.
 */
import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<
  Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>
>;

const DISTANCE = 20;

export const isCloseToBottom = ({ nativeEvent }: ScrollEvent, distance: number) =>
  nativeEvent.layoutMeasurement.height + nativeEvent.contentOffset.y >=
  nativeEvent.contentSize.height - distance;

/** Lets the contact button unfold at the end of a screen, where it covers nothing. */
export function useFab() {
  const [isFabExpanded, setFabExpandedCallback] = useState(false);
  // Keeps one identity, so a change of the flag gives the memoised list no new handler.
  const onScroll = useCallback(
    (event: ScrollEvent) => setFabExpandedCallback(isCloseToBottom(event, DISTANCE)),
    [],
  );
  return { onScroll, isFabExpanded, setFabExpandedCallback };
}
