import { useFocusEffect } from '@react-navigation/native';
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
