import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PropsWithChildren } from 'react';

import { t } from '@/core/i18n';

import type { Routes, ScreenRecord } from './routes';
import { ScreenFrame } from './ScreenFrame';

type Stack = ReturnType<typeof createNativeStackNavigator<Routes>>;

const inFrame = ({ children }: PropsWithChildren) => <ScreenFrame>{children}</ScreenFrame>;

/** Puts a group's screens into the stack that takes them. */
export const registerScreens = (Stack: Stack, records: ScreenRecord[]) =>
  records.map(({ name, component, options: { titleKey, ...options }, initialParams }) => (
    <Stack.Screen
      key={name}
      name={name}
      component={component}
      layout={inFrame}
      // Asked for when the screen opens: the texts may come later than the navigator.
      options={titleKey ? () => ({ title: t(titleKey), ...options }) : options}
      initialParams={initialParams as undefined}
    />
  ));
