import { lateScreen } from '@/shell/navigation';

import { HelpSkeleton } from './HelpSkeleton';

/** The help area of the main menu. */
export const HelpNavigator = lateScreen(
  () => import('./HelpNavigator').then((m) => m.HelpNavigator),
  HelpSkeleton,
);
