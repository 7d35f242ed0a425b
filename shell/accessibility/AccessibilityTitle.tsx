import type { ComponentProps, ReactNode } from 'react';

import { getFontScale } from '@/platform/accessibility';
import { Typography } from '@/ui-kit';

import { extractTextFromChildren } from './extractTextFromChildren';
import { useTitleAnnouncement } from './useTitleAnnouncement';

/** The line breaks of a title suit the usual font size. A larger one has to break elsewhere. */
const inLines = (title: ReactNode) =>
  typeof title === 'string' && getFontScale() > 1 ? title.replace(/\s*\n\s*/g, ' ') : title;

/** A screen's headline: it reads itself out when the screen opens. */
export function AccessibilityTitle({ children, ...props }: ComponentProps<typeof Typography>) {
  useTitleAnnouncement(extractTextFromChildren(children), 3000, true);
  return (
    <Typography accessibilityRole="header" variant="headline2" {...props}>
      {inLines(children)}
    </Typography>
  );
}
