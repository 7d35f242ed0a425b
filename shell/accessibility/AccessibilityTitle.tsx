/*
 * Draws a headline and has it announced. The children are flattened into one text for the
 * announcement, while useGivenLines decides whether the line breaks are kept in what is drawn.
 * Props from the caller come last and may replace the defaults.
 */
import { use, type ComponentProps } from 'react';
import type { TextStyle } from 'react-native';

import { Typography } from '@/ui-kit';

import { extractTextFromChildren } from './extractTextFromChildren';
import { HeadlineLevel } from './headlineLevel';
import { useGivenLines } from './useGivenLines';
import { useTitleAnnouncement } from './useTitleAnnouncement';

const balanced = { textWrap: 'balance' } as TextStyle;

/** A screen's headline: it reads itself out when the screen opens. */
export function AccessibilityTitle({ children, ...props }: ComponentProps<typeof Typography>) {
  // Waits 3000 ms instead of the hook's usual 1000 and asks to be queued. Nested elements are read
  // too, though useGivenLines passes them through unchanged.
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
      {useGivenLines(children, props.variant ?? 'headline2')}
    </Typography>
  );
}
