import { lateScreen } from '@/shell/navigation';

/** The help area of the main menu. */
export const HelpNavigator = lateScreen(() => import('./HelpNavigator').then((m) => m.HelpNavigator));
