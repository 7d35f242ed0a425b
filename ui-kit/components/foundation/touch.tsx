export { Pressable as PlainPressable, TouchableOpacity as PlainTouchable } from 'react-native';

/** Touching a control does not focus it on a phone: focus always comes from a keyboard. */
export const isKeyboardFocus = (_target: unknown): boolean => true;
