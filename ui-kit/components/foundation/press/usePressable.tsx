import { useState } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

import { FocusHover } from './FocusHover';
import { isKeyboardFocus } from './touch';

interface PressableCommons {
  onPress?: unknown;
  onFocus?: ((event: FocusEvent) => void) | null;
  onBlur?: ((event: BlurEvent) => void) | null;
}

/**
 * What every pressed control has: a button's role, a place in the keyboard's order, and a ring to draw inside it while
 * the keyboard is on it. Without `onPress` the keyboard passes it by.
 */
export function usePressable<Props extends PressableCommons>(props: Props) {
  const [isFocused, setFocused] = useState(false);
  const isPressable = Boolean(props.onPress);
  return {
    ring: isFocused && isPressable ? <FocusHover /> : null,
    control: {
      focusable: isPressable,
      accessible: isPressable,
      accessibilityRole: 'button' as const,
      ...props,
      onFocus: (event: FocusEvent) => {
        setFocused(isKeyboardFocus(event.target));
        props.onFocus?.(event);
      },
      onBlur: (event: BlurEvent) => {
        setFocused(false);
        props.onBlur?.(event);
      },
    },
  };
}
