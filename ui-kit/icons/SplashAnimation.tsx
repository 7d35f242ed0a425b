import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { useReducedMotion } from '@/platform/accessibility';

import { colorValues } from '../theme';
import { hullPath, sailPaths, wordPath } from './logoPaths';

export interface SplashAnimationProps {
  /** From 0 to 1; may run on the native driver. */
  progress: Animated.Value;
  isDark: boolean;
}

const steps = Array.from({ length: 41 }, (_, i) => i / 40);
/** A smooth course, laid down in advance: the native driver only joins points by straight lines. */
const course = <T extends string | number>(at: (moment: number) => T) => ({
  inputRange: steps,
  outputRange: steps.map(at) as string[] | number[],
});
const between = (from: number, to: number, moment: number) =>
  Math.min(1, Math.max(0, (moment - from) / (to - from)));
const arrive = (from: number, to: number, moment: number) =>
  (1 - Math.cos(Math.PI * between(from, to, moment))) / 2;

// One gust goes through the sail, bar after bar; the hull answers; then the name comes up.
const sail = sailPaths.map((d, place) => {
  const start = 0.08 + place * 0.09;
  return { d, gust: course((t) => 1 - 0.35 * Math.sin(Math.PI * between(start, start + 0.3, t)) ** 2) };
});
const sway = course(
  (t) => `${3 * Math.sin(4 * Math.PI * between(0.1, 0.8, t)) * (1 - between(0.1, 0.8, t))}deg`,
);
const lift = course((t) => -25 * arrive(0.5, 0.8, t));
const appear = course((t) => arrive(0.6, 0.9, t));
const rise = course((t) => 12 * (1 - arrive(0.6, 0.9, t)));

const still = new Animated.Value(1);

interface DrawingProps {
  d: string;
  color: string;
  viewBox?: string;
}

const Drawing = memo(({ d, color, viewBox = '0 0 32 32' }: DrawingProps) => (
  <Svg aria-hidden viewBox={viewBox} width="100%" height="100%">
    <Path d={d} fill={color} />
  </Svg>
));
Drawing.displayName = 'Drawing';

/** The start picture. It begins as the system's own start picture ends: with the sign alone, in the middle. */
export function SplashAnimation({ progress, isDark }: SplashAnimationProps) {
  const position = useReducedMotion() ? still : progress;
  const color = colorValues[isDark ? 'greenOne' : 'greenTwo'];

  return (
    <Animated.View style={[styles.stage, { backgroundColor: colorValues[isDark ? 'darkBlue' : 'white'] }]}>
      <Animated.View
        style={[
          styles.sign,
          { transform: [{ translateY: position.interpolate(lift) }, { rotate: position.interpolate(sway) }] },
        ]}
      >
        {sail.map(({ d, gust }) => (
          <Animated.View
            key={d}
            style={[styles.bar, { transform: [{ scaleY: position.interpolate(gust) }] }]}
          >
            <Drawing d={d} color={color} />
          </Animated.View>
        ))}
        <Drawing d={hullPath} color={color} />
      </Animated.View>
      <Animated.View
        style={[
          styles.word,
          { opacity: position.interpolate(appear), transform: [{ translateY: position.interpolate(rise) }] },
        ]}
      >
        <Drawing d={wordPath} color={color} viewBox="0 -34 124 35" />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stage: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  sign: { width: 112, height: 112, transformOrigin: '50% 90%' },
  // The bars stand on the deck.
  bar: { ...StyleSheet.absoluteFill, transformOrigin: '50% 59.4%' },
  word: { position: 'absolute', top: '50%', marginTop: 47, width: 104, height: 30 },
});
