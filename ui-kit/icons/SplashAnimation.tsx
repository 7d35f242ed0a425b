import { Animated, StyleSheet } from 'react-native';

import { colorValues } from '../theme';
import { TarvikNoCopyIcon } from './logos';

export interface SplashAnimationProps {
  /** From 0 to 1, driven by `Animated` with the native driver. */
  progress: Animated.Value;
  isDark: boolean;
}

/** The start picture: the app's sign comes in as `progress` goes on. */
export function SplashAnimation({ progress, isDark }: SplashAnimationProps) {
  const backgroundColor = colorValues[isDark ? 'darkBlue' : 'white'];
  return (
    <Animated.View style={[styles.fill, { backgroundColor, opacity: progress }]}>
      <TarvikNoCopyIcon size={96} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
