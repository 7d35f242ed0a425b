import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBackPress } from '@/platform/backButton';

/** While the screen is in front, the back key does this and nothing else. */
export const useBackPress = (onBack: () => void) =>
  useFocusEffect(
    useCallback(
      () =>
        onBackPress(() => {
          onBack();
          return true;
        }),
      [onBack],
    ),
  );

const waysBack = new Map<string, () => void>();

/** What the header's arrow does on a screen with a way back of its own. */
export const wayBackOf = (routeKey: string) => waysBack.get(routeKey);

/**
 * The screen's own way back, by the key as by the arrow. A result uses it for its closing button's work, so that nobody
 * returns to a form that has been sent.
 */
export function useWayBack(onBack: () => void) {
  const { key } = useRoute();
  useBackPress(onBack);
  useFocusEffect(
    useCallback(() => {
      waysBack.set(key, onBack);
      return () => void waysBack.delete(key);
    }, [key, onBack]),
  );
}
