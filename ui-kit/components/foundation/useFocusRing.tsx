import { useState } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

import { FocusHover } from './FocusHover';
import { isKeyboardFocus } from './touch';

interface FocusHandlers {
  onFocus?: ((event: FocusEvent) => void) | null;
  onBlur?: ((event: BlurEvent) => void) | null;
}

/** Follows the keyboard's focus on a control: the ring to draw inside it, and the handlers that tell. */
export function useFocusRing({ onFocus, onBlur }: FocusHandlers, isPressable: boolean) {
  const [isFocused, setFocused] = useState(false);
  return {
    ring: isFocused && isPressable ? <FocusHover /> : null,
    handlers: {
      onFocus: (event: FocusEvent) => {
        setFocused(isKeyboardFocus(event.target));
        onFocus?.(event);
      },
      onBlur: (event: BlurEvent) => {
        setFocused(false);
        onBlur?.(event);
      },
    },
  };
}
