import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState, type PropsWithChildren } from 'react';

import { InFrontContext, lookAgain } from '@/core/api';

/**
 * Tells what a screen asks for whether it is in front, and asks anew for what is out of date each time that it comes back.
 * Covered by others it stays drawn, and asks for nothing.
 */
export function InSight({ children }: PropsWithChildren) {
  const cache = useQueryClient();
  const navigation = useNavigation();
  const [isInFront] = useState(() => () => navigation.isFocused());
  useFocusEffect(useCallback(() => void lookAgain(cache), [cache]));
  return <InFrontContext value={isInFront}>{children}</InFrontContext>;
}
