import type { ReactNode } from 'react';

import { getFontScale } from '@/platform/accessibility';
import { useReTheme, useScreenWidth, type TextVariant } from '@/ui-kit';

/** The width of a bold letter with the room that a line needs, as a part of the font's size. */
const LETTER = 0.51;

/** The line breaks of a text suit a usual window and font size. Where one of its lines would break, all are new. */
export function useGivenLines(text: ReactNode, variant: TextVariant) {
  const { fontSize } = useReTheme().textVariants[variant];
  const { width } = useScreenWidth();
  if (typeof text !== 'string') return text;
  const longest = Math.max(...text.split('\n').map((line) => line.trim().length));
  return getFontScale() > 1 || longest * LETTER * fontSize > width ? text.replace(/\s*\n\s*/g, ' ') : text;
}
