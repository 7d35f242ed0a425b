import { useState } from 'react';
import { Animated } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';

import { useReducedMotion } from '@/platform/accessibility';
import { hasNativeDriver } from '@/platform/animation';

/** Long enough to tell a drag from a scroll. */
const HOLD = 50;
const WAY_BACK = 200;

export interface DragHandlers {
  onStart: () => void;
  /** The finger lets go, so far down the window. */
  onDrop: (y: number) => void;
  onEnd: () => void;
}

/** Something that follows the finger up and down, and goes back to its place when nothing takes it. */
export function useDrag({ onStart, onDrop, onEnd }: DragHandlers) {
  const [offset] = useState(() => new Animated.Value(0));
  const duration = useReducedMotion() ? 0 : WAY_BACK;
  const gesture = Gesture.Pan()
    .runOnJS(true)
    .activateAfterLongPress(HOLD)
    .onStart(onStart)
    .onUpdate(({ translationY }) => offset.setValue(translationY))
    .onEnd(({ absoluteY }) => onDrop(absoluteY))
    .onFinalize(() => {
      onEnd();
      Animated.timing(offset, { toValue: 0, duration, useNativeDriver: hasNativeDriver }).start();
    });
  return { gesture, style: { transform: [{ translateY: offset }] } };
}
