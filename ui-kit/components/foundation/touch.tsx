import { Pressable, type PressableProps } from 'react-native';

export { TouchableOpacity as PlainTouchable } from 'react-native';

/** Dims while it is pressed, as every control of the kit does. */
export function PlainPressable({ style, ...props }: PressableProps) {
  return (
    <Pressable
      {...props}
      style={(state) => [
        typeof style === 'function' ? style(state) : style,
        state.pressed && props.onPress ? { opacity: 0.6 } : undefined,
      ]}
    />
  );
}

/** Touching a control does not focus it on a phone: focus always comes from a keyboard. */
export const isKeyboardFocus = (_target: unknown): boolean => true;
