import type { ComponentProps } from 'react';

import { extractTextFromChildren } from './extractTextFromChildren';
import { useTitleAnnouncement } from './useTitleAnnouncement';

import { Typography } from '@/ui-kit';

/** A screen's headline: it reads itself out when the screen opens. */
export function AccessibilityTitle(props: ComponentProps<typeof Typography>) {
  useTitleAnnouncement(extractTextFromChildren(props.children), 3000, true);
  return <Typography accessibilityRole="header" variant="headline2" {...props} />;
}
