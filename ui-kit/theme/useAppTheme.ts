/*
 * Reduces the system's scheme to light, dark or unknown.
 */
import { useColorScheme } from 'react-native';

/** The system's colour scheme. */
export function useAppTheme() {
  const scheme = useColorScheme();
  const colorMode = scheme === 'dark' || scheme === 'light' ? scheme : undefined;
  // While the scheme is unknown, `themeColor` is `light` but `isLight` and `isDark` are both
  // false.
  return {
    colorMode,
    themeColor: colorMode ?? 'light',
    isDark: colorMode === 'dark',
    isLight: colorMode === 'light',
  };
}
