/**
 * Defines the text styles of the theme as pairs of font size and line height, run through one
 * helper per face. The face is chosen by its font family, so bold text needs a bold variant, not a
 * weight added to a regular one.
 */
export const defaultFontFamily = 'Qenta_Text-Regular';
export const fontFamilyBold = 'Qenta_Text-Bold';
export const defaultFontStyle = 'normal';

const regular = (fontSize: number, lineHeight: number) => ({
  fontFamily: defaultFontFamily,
  fontStyle: defaultFontStyle,
  fontWeight: '400' as const,
  fontSize,
  lineHeight,
});

// The bold face is bold by itself: with a weight on top the platform would thicken it once more.
const bold = (fontSize: number, lineHeight: number) => ({
  fontFamily: fontFamilyBold,
  fontStyle: defaultFontStyle,
  fontSize,
  lineHeight,
});

export const textVariants = {
  defaults: regular(16, 24),
  headline1: regular(36, 48),
  headline2: bold(36, 48),
  headline3: regular(32, 40),
  headline4: bold(32, 40),
  subHeadline2: bold(28, 36),
  introText2: bold(24, 32),
  bodyLarge1: regular(19, 28),
  bodyLarge2: bold(19, 28),
  bodyMedium1: regular(16, 24),
  bodyMedium2: bold(16, 24),
  bodySmall1: regular(14, 20),
  bodySmall2: bold(14, 20),
  hintText1: regular(12, 16),
};

/**
 * `defaults` is the key Restyle uses for text without a variant, so it is not offered as a choice.
 */
export type TextVariant = Exclude<keyof typeof textVariants, 'defaults'>;
