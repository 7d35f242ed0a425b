export { colorValues, hexToRgbA, type ColorAlphaName, type ColorName } from './colorValues';
export type * from './componentTokens';
export { defaultFontFamily, defaultFontStyle, fontFamilyBold, type TextVariant } from './textVariants';
export { kitDarkTheme, kitLightTheme, reDarkTheme, reLightTheme, type ReTheme } from './themes';
export { ThemeProvider } from './ThemeProvider';
export { useAppTheme } from './useAppTheme';
export { useCustomColorScheme } from './useCustomColorScheme';
export { useReTheme } from './useReTheme';
export { useScreenWidth } from './useScreenWidth';
