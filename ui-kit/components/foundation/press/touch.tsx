import { useState, type Ref } from 'react';
import {
  Pressable,
  TouchableOpacity,
  type Insets,
  type LayoutChangeEvent,
  type PressableProps,
  type TouchableOpacityProps,
  type View,
} from 'react-native';

const FINGERTIP = 48;

/** Widens the area that takes a press to a fingertip's where the control draws less. */
function useFingertipArea({ onLayout }: Pick<PressableProps, 'onLayout'>) {
  const [hitSlop, setHitSlop] = useState<Insets>();
  return {
    hitSlop,
    onLayout: (event: LayoutChangeEvent) => {
      const { width, height } = event.nativeEvent.layout;
      const x = Math.max(0, (FINGERTIP - width) / 2);
      const y = Math.max(0, (FINGERTIP - height) / 2);
      if (x !== (hitSlop?.left ?? 0) || y !== (hitSlop?.top ?? 0)) {
        setHitSlop({ top: y, bottom: y, left: x, right: x });
      }
      onLayout?.(event);
    },
  };
}

export const PlainTouchable = (props: TouchableOpacityProps & { ref?: Ref<View> }) => (
  <TouchableOpacity {...props} {...useFingertipArea(props)} />
);

/** Dims while it is pressed, as every control of the kit does. */
export const PlainPressable = ({ style, ...props }: PressableProps) => (
  <Pressable
    {...props}
    {...useFingertipArea(props)}
    style={(state) => [
      typeof style === 'function' ? style(state) : style,
      state.pressed && props.onPress ? { opacity: 0.6 } : undefined,
    ]}
  />
);

/** On a phone a field keeps the focus until the press has counted. */
export const afterPress = (run: () => void): void => run();

/** Touching a control does not focus it on a phone: focus always comes from a keyboard. */
export const isKeyboardFocus = (_target: unknown): boolean => true;
