/*
 * Turns screen records into the Stack.Screen elements of a navigator. Each screen is wrapped in
 * ScreenFrame and told at which level its headings begin. The settings that only this app knows,
 * titleKey and results, are taken out before the rest goes to the navigator.
 */
import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { PropsWithChildren } from 'react';

import { t, type TextAddress } from '@/core/i18n';

import { HeadlineLevel } from '../accessibility/headlineLevel';
import type { Routes, ScreenRecord } from './routes';
import { ScreenFrame } from './ScreenFrame';

type Stack = ReturnType<typeof createNativeStackNavigator<Routes>>;

interface FrameProps extends PropsWithChildren {
  options: NativeStackNavigationOptions;
}

/**
 * A title in a visible header is the heading of level 1, so the screen's own begin at 2; without
 * one they begin at 1.
 */
const inFrame = ({ children, options }: FrameProps) => (
  <HeadlineLevel value={options.title && options.headerShown !== false ? 2 : 1}>
    <ScreenFrame>{children}</ScreenFrame>
  </HeadlineLevel>
);

const titleOf = (name: string, key: TextAddress | null = `ViewTitles:${name}` as TextAddress) =>
  key === null ? undefined : t(key, '') || undefined;

/** Puts a group's screens into the stack that takes them. */
export const registerScreens = (Stack: Stack, records: ScreenRecord[]) =>
  records.map(({ name, component, options: { titleKey, results: _, ...options }, initialParams }) => (
    <Stack.Screen
      key={name}
      name={name}
      component={component}
      layout={inFrame}
      // Asked for when the screen opens: the texts may come later than the navigator.
      options={() => ({ title: titleOf(name, titleKey), ...options })}
      initialParams={initialParams as undefined}
    />
  ));
