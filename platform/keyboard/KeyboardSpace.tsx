import { useEffect, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import { KeyboardControllerView, KeyboardEvents } from 'react-native-keyboard-controller/src/bindings';

const events = ['keyboardWillShow', 'keyboardDidShow', 'keyboardWillHide', 'keyboardDidHide'] as const;

/**
 * Android draws its keyboard over the app's window. Here the app ends where the keyboard begins, so that no screen, web
 * page or sheet has to make room for it. React Native's own events would not tell that an open keyboard grows.
 */
export function KeyboardSpace({ children }: PropsWithChildren): ReactNode {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = events.map((name) =>
      KeyboardEvents.addListener(name, (event) => setHeight(event.height)),
    );
    // The library hears of movements. A keyboard that goes while another app is in front makes none.
    subscriptions.push(Keyboard.addListener('keyboardDidHide', () => setHeight(0)));
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return (
    <KeyboardControllerView
      enabled
      statusBarTranslucent
      navigationBarTranslucent
      preserveEdgeToEdge
      style={{ flex: 1 }}
    >
      <View style={{ flex: 1, paddingBottom: height }}>{children}</View>
    </KeyboardControllerView>
  );
}
