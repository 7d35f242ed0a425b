/*
 * Reports touches and moves inside the view, and the keyboard's coming and going, through one
 * callback.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Keyboard, View } from 'react-native';

import type { ActivityAreaProps } from './types';

const keyboardEvents = ['keyboardDidShow', 'keyboardDidHide'] as const;

/** Tells when somebody uses what is drawn inside. */
export function ActivityArea({ children, onActivity }: ActivityAreaProps): ReactNode {
  // The effect subscribes once per mount; through this wrapper its listeners still call the
  // onActivity of the latest render.
  const act = useEffectEvent(onActivity);
  useEffect(() => {
    const subscriptions = keyboardEvents.map((name) => Keyboard.addListener(name, () => act()));
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return (
    <View style={{ flex: 1 }} onTouchStart={onActivity} onTouchMove={onActivity}>
      {children}
    </View>
  );
}
