import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { selectLoggedIn, selectShowUserTypeSelection, useAppSelector } from '@/core/store';
import { useLoginActor } from '@/shell/machines';
import { useAppNavigation } from '@/shell/navigation';

export function useSplashScreen() {
  const navigation = useAppNavigation();
  const loggedIn = useAppSelector(selectLoggedIn);
  const asksUserType = useAppSelector(selectShowUserTypeSelection);
  const [, send, { restart }] = useLoginActor();
  const [progress] = useState(() => new Animated.Value(0));
  const [isFinished, setFinished] = useState(loggedIn);

  useEffect(() => {
    restart();
    if (loggedIn) return;
    const animation = Animated.sequence([
      Animated.timing(progress, { toValue: 1, duration: 3000, useNativeDriver: true }),
      Animated.delay(1000),
    ]);
    animation.start(() => setFinished(true));
    return () => animation.stop();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once per run of the gate
  }, []);

  useEffect(() => {
    if (!isFinished) return;
    if (loggedIn) return navigation.replace('AuthenticatedNavigator');
    send(asksUserType ? 'AutomaticLoginDisabled' : 'LoginViaSSO');
    navigation.replace('LoginNavigator');
    // eslint-disable-next-line react-hooks/exhaustive-deps -- decided once the animation has ended
  }, [isFinished]);

  return { progress, loggedIn };
}
