/*
 * Hands one of two themes to Restyle, from where `useReTheme` reads it, and chooses anew whenever
 * it renders.
 */
import { ThemeProvider as RestyleProvider } from '@shopify/restyle';
import type { ReactNode } from 'react';

import type { ReTheme } from './themes';
import { useCustomColorScheme } from './useCustomColorScheme';

interface ThemeProviderProps {
  lightTheme: ReTheme;
  darkTheme: ReTheme;
  children: ReactNode;
}

export function ThemeProvider({ lightTheme, darkTheme, children }: ThemeProviderProps) {
  // Anything other than `dark` gets the light theme.
  const theme = useCustomColorScheme() === 'dark' ? darkTheme : lightTheme;
  return <RestyleProvider theme={theme}>{children}</RestyleProvider>;
}
