import { useEffect, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useReducedMotion } from '@/platform/accessibility';
import { hasNativeDriver } from '@/platform/animation';

interface ShimmerProps {
  /** Seconds for each sweep. */
  speed: number;
  children: ReactNode;
}

// One value moves the highlight of all skeletons, and only while there are any.
const highlight = new Animated.Value(0);
const half = { useNativeDriver: hasNativeDriver, isInteraction: false };
let drawn = 0;
let loop: Animated.CompositeAnimation | undefined;

function join(speed: number) {
  drawn += 1;
  if (!loop) {
    const duration = speed * 500;
    loop = Animated.loop(
      Animated.sequence([
        Animated.timing(highlight, { ...half, duration, toValue: 1 }),
        Animated.timing(highlight, { ...half, duration, toValue: 0 }),
      ]),
    );
    loop.start();
  }
  return () => {
    drawn -= 1;
    if (drawn > 0) return;
    loop?.stop();
    loop = undefined;
  };
}

/** Lets its children appear and fade again and again. */
export function Shimmer({ speed, children }: ShimmerProps) {
  const rests = useReducedMotion();
  useEffect(() => (rests ? undefined : join(speed)), [rests, speed]);
  if (rests) return null;
  return <Animated.View style={[StyleSheet.absoluteFill, { opacity: highlight }]}>{children}</Animated.View>;
}
