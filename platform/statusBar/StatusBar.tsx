import type { ReactNode } from 'react';
import { StatusBar as SystemStatusBar, useColorScheme } from 'react-native';

/** Light signs on a dark scheme, dark ones on a light scheme. */
export const StatusBar = (): ReactNode => (
  <SystemStatusBar barStyle={useColorScheme() === 'dark' ? 'light-content' : 'dark-content'} />
);
