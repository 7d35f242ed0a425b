import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/platform/accessibility';

interface ShimmerProps {
  /** Seconds for each sweep. */
  speed: number;
  children: ReactNode;
}

/** A soft window that passes over its children, which stand still behind it. The browser moves both by itself. */
export function Shimmer({ speed, children }: ShimmerProps) {
  if (useReducedMotion()) return null;
  const animationDuration = `${speed}s`;
  return (
    <View style={styles.frame}>
      <View style={[styles.window, { animationDuration } as ViewStyle]}>
        <View style={[styles.content, { animationDuration } as ViewStyle]}>{children}</View>
      </View>
    </View>
  );
}

const slide = (from: string, to: string) => ({
  animationKeyframes: [
    { from: { transform: `translateX(${from})` }, to: { transform: `translateX(${to})` } },
  ],
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
});
const soft = 'linear-gradient(90deg, transparent, #000, transparent)';

const styles = StyleSheet.create({
  frame: { position: 'absolute', inset: 0, overflow: 'hidden' },
  // The content is twice as wide as the window and moves against it, so that it seems to rest.
  window: {
    width: '50%',
    height: '100%',
    overflow: 'hidden',
    maskImage: soft,
    ...slide('-100%', '200%'),
  } as ViewStyle,
  content: { width: '200%', height: '100%', ...slide('50%', '-100%') } as ViewStyle,
});
