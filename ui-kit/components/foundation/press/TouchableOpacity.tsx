import type { Ref } from 'react';
import type { TouchableOpacityProps as PlainProps, View } from 'react-native';

import { PlainTouchable } from './touch';
import { usePressable } from './usePressable';

export interface TouchableOpacityProps extends Omit<PlainProps, 'hitSlop'> {
  ref?: Ref<View>;
}

/** A touchable that dims while it is pressed and shows a ring while the keyboard is on it. */
export function TouchableOpacity({ children, ...props }: TouchableOpacityProps) {
  const { ring, control } = usePressable(props);
  return (
    <PlainTouchable {...control}>
      {children}
      {ring}
    </PlainTouchable>
  );
}
