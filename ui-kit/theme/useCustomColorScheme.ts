import { useAppTheme } from './useAppTheme';

/** The scheme that the theme follows: there is no setting in the app, so it is the system's. */
export const useCustomColorScheme = () => useAppTheme().themeColor;
