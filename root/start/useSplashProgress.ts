import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@/platform/animation';

const PLAY = 3000;
const REST = 1000;

/** Plays the start picture once and tells when it has come to rest. */
export function useSplashProgress(isSkipped: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isFinished, setFinished] = useState(isSkipped);

  useEffect(() => {
    if (isSkipped) return;
    const play = Animated.sequence([
      Animated.timing(progress, { toValue: 1, duration: PLAY, useNativeDriver: hasNativeDriver }),
      Animated.delay(REST),
    ]);
    play.start(({ finished }) => finished && setFinished(true));
    return () => play.stop();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- decided when the screen opens
  }, []);

  return { progress, isFinished };
}
