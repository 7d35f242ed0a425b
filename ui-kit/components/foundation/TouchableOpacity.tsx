import type { Ref } from 'react';
import type { TouchableOpacityProps as PlainProps, View } from 'react-native';

import { PlainTouchable } from './touch';
import { useFocusRing } from './useFocusRing';

export interface TouchableOpacityProps extends PlainProps {
  ref?: Ref<View>;
}

/** A touchable that dims while it is pressed and shows a ring while the keyboard is on it. */
export function TouchableOpacity({ children, ...props }: TouchableOpacityProps) {
  const isPressable = Boolean(props.onPress);
  const { ring, handlers } = useFocusRing(props, isPressable);
  return (
    <PlainTouchable
      focusable={isPressable}
      accessible={isPressable}
      accessibilityRole="button"
      {...props}
      {...handlers}
    >
      {children}
      {ring}
    </PlainTouchable>
  );
}
