import { Keyboard, type ViewProps } from 'react-native';

const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

/** For the view that holds all screens: whatever is touched in it counts, also a web page. */
export const activityProps: ViewProps = { onTouchStart: tell, onTouchMove: tell };

/** Called often, until the returned function is: on each touch, on each of its moves, and as the keyboard comes and goes. */
export function onUserActivity(listener: () => void): () => void {
  listeners.add(listener);
  const keyboard = (['keyboardDidShow', 'keyboardDidHide'] as const).map((name) =>
    Keyboard.addListener(name, listener),
  );
  return () => {
    listeners.delete(listener);
    keyboard.forEach((subscription) => subscription.remove());
  };
}
