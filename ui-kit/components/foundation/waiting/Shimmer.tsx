import { useEffect, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useReducedMotion } from '@/platform/accessibility';
import { hasNativeDriver } from '@/platform/animation';

interface ShimmerProps {
  /** Seconds for each sweep. */
  speed: number;
  children: ReactNode;
}

// One value moves the highlight of all skeletons, and only while there are any.
const sweep = new Animated.Value(0);
let drawn = 0;
let loop: Animated.CompositeAnimation | undefined;

function join(speed: number) {
  drawn += 1;
  if (!loop) {
    const toTheEnd = { toValue: 1, duration: speed * 1000, easing: Easing.linear };
    // A single step is repeated by the phone itself.
    loop = Animated.loop(
      Animated.timing(sweep, { ...toTheEnd, useNativeDriver: hasNativeDriver, isInteraction: false }),
    );
    loop.start();
  }
  return () => {
    drawn -= 1;
    if (drawn > 0) return;
    loop?.stop();
    loop = undefined;
    sweep.setValue(0);
  };
}

/** A window that passes over its children, which stand still behind it. */
export function Shimmer({ speed, children }: ShimmerProps) {
  const rests = useReducedMotion();
  const { width } = useWindowDimensions();
  useEffect(() => (rests ? undefined : join(speed)), [rests, speed]);
  if (rests) return null;

  // By shares of the screen, as no skeleton is wider: none needs to be measured.
  const slide = (from: number, to: number) => {
    const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [from * width, to * width] });
    return { transform: [{ translateX }] };
  };
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.window, slide(-0.5, 1)]}>
        <Animated.View style={[styles.content, slide(0.5, -1)]}>{children}</Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', inset: 0, overflow: 'hidden' },
  // The content is twice as wide as the window and moves against it, so that it seems to rest.
  // A phone has no mask that would soften its edges, so it is half clear instead.
  window: { width: '50%', height: '100%', overflow: 'hidden', opacity: 0.5 },
  content: { width: '200%', height: '100%' },
});
