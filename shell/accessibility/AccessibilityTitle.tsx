import type { ComponentProps } from 'react';

import { Typography } from '@/ui-kit';

import { extractTextFromChildren } from './extractTextFromChildren';
import { useTitleAnnouncement } from './useTitleAnnouncement';

/** A screen's headline: it reads itself out when the screen opens. */
export function AccessibilityTitle(props: ComponentProps<typeof Typography>) {
  useTitleAnnouncement(extractTextFromChildren(props.children), 3000, true);
  return <Typography accessibilityRole="header" variant="headline2" {...props} />;
}
