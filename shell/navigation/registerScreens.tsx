import type { createNativeStackNavigator } from '@react-navigation/native-stack';

import { t } from '@/core/i18n';

import type { Routes, ScreenRecord } from './routes';
import { ScreenNet } from './ScreenNet';

type Stack = ReturnType<typeof createNativeStackNavigator<Routes>>;

/** Puts a group's screens into the stack that takes them, each above a net. */
export const registerScreens = (Stack: Stack, records: ScreenRecord[]) =>
  records.map(({ name, component, options: { titleKey, ...options }, initialParams }) => (
    <Stack.Screen
      key={name}
      name={name}
      component={component}
      layout={ScreenNet}
      // Asked for when the screen opens: the texts may come later than the navigator.
      options={titleKey ? () => ({ title: t(titleKey), ...options }) : options}
      initialParams={initialParams as undefined}
    />
  ));
