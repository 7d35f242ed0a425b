import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import type { Routes } from '@/shell/navigation';

/** A sign-in and a sign-out lead through the gate again, whatever stood open above the area that is gone. */
export function useRestartOnSignIn(navigation: NavigationContainerRefWithCurrent<Routes>, loggedIn: boolean) {
  const before = useRef(loggedIn);
  useEffect(() => {
    if (before.current === loggedIn) return;
    before.current = loggedIn;
    navigation.resetRoot({ index: 0, routes: [{ name: 'SplashScreenView' }] });
  }, [navigation, loggedIn]);
}
