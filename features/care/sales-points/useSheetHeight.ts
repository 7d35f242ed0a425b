/*
 * Animates a sheet between closed, resting and full height. `createSheet` runs once per sheet and
 * keeps its state in a closure; the hook's effect passes in the current resting height, duration
 * and close callback through `restAt`, which also starts the movement.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Dimensions, PanResponder } from 'react-native';

import { useReducedMotion } from '@/platform/accessibility';

const DURATION = 250;

interface Rest {
  height: number;
  duration: number;
  onClose: () => void;
}

function createSheet() {
  const height = new Animated.Value(0);
  let rest: Rest = { height: 0, duration: 0, onClose: () => undefined };
  /** Where the sheet stands when no finger moves it. */
  let stop = 0;

  const moveTo = (toValue: number) => {
    stop = toValue;
    // The native driver cannot animate `height`, a layout property.
    Animated.timing(height, { toValue, duration: rest.duration, useNativeDriver: false }).start();
  };
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    // `dy` grows downwards, so pulling up makes the sheet taller. The height never goes below 0.
    onPanResponderMove: (_event, { dy }) => height.setValue(Math.max(stop - dy, 0)),
    onPanResponderTerminate: () => moveTo(stop),
    onPanResponderRelease: (_event, { dy }) => {
      const reached = stop - dy;
      const full = Dimensions.get('window').height;
      // With a resting height of 318 in a window of 800, letting go below 159 closes, above 559
      // fills the screen, and anything between returns to 318.
      if (reached < rest.height / 2) rest.onClose();
      else moveTo(reached > (rest.height + full) / 2 ? full : rest.height);
    },
  });

  return {
    height,
    panHandlers,
    restAt: (next: Rest) => {
      rest = next;
      moveTo(next.height);
    },
  };
}

/** The height of a sheet that rises from the lower edge and follows the finger: up to fill the screen, down to close. */
export function useSheetHeight(restingHeight: number, onClose: () => void) {
  const isMotionReduced = useReducedMotion();
  const [{ height, panHandlers, restAt }] = useState(createSheet);
  const close = useEffectEvent(onClose);
  useEffect(
    () =>
      restAt({
        height: restingHeight,
        duration: isMotionReduced ? 0 : DURATION,
        onClose: () => close(),
      }),
    [restAt, restingHeight, isMotionReduced],
  );
  return { height, panHandlers };
}
