import { getFontScale } from '@/platform/accessibility';

import { defaultFontFamily, defaultFontStyle } from '../../../theme';
import { noOutline } from '../noOutline';

const fontSize = Math.min(16 * getFontScale(), 19);

/** Measured once: a font size that changes while the app runs counts from the next start. */
export const fieldStyle = {
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: 0,
  minWidth: 0,
  minHeight: 44,
  paddingHorizontal: 10,
  paddingVertical: fontSize / 2,
  fontFamily: defaultFontFamily,
  fontStyle: defaultFontStyle,
  fontWeight: '400',
  fontSize,
  ...noOutline,
} as const;
