import { use, type ComponentProps, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { getFontScale } from '@/platform/accessibility';
import { Typography, useReTheme, useScreenWidth } from '@/ui-kit';

import { extractTextFromChildren } from './extractTextFromChildren';
import { HeadlineLevel } from './headlineLevel';
import { useTitleAnnouncement } from './useTitleAnnouncement';

/** The width of a bold letter with the room that a line needs, as a part of the font's size. */
const LETTER = 0.51;

/** The line breaks of a title suit a usual window and font size. Where one of its lines would break, all are new. */
function inLines(title: ReactNode, fontSize: number, room: number) {
  if (typeof title !== 'string') return title;
  const longest = Math.max(...title.split('\n').map((line) => line.trim().length));
  return getFontScale() > 1 || longest * LETTER * fontSize > room ? title.replace(/\s*\n\s*/g, ' ') : title;
}

const balanced = { textWrap: 'balance' } as TextStyle;

/** A screen's headline: it reads itself out when the screen opens. */
export function AccessibilityTitle({ children, ...props }: ComponentProps<typeof Typography>) {
  const { fontSize } = useReTheme().textVariants[props.variant ?? 'headline2'];
  const { width } = useScreenWidth();
  useTitleAnnouncement(extractTextFromChildren(children), 3000, true);
  return (
    <Typography
      accessibilityRole="header"
      aria-level={use(HeadlineLevel)}
      variant="headline2"
      textBreakStrategy="balanced"
      style={balanced}
      {...props}
    >
      {inLines(children, fontSize, width)}
    </Typography>
  );
}
