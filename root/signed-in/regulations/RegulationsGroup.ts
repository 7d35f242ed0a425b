import { loadedScreen, screen } from '@/shell/navigation';

import { RegulationsSkeletonView } from './RegulationsSkeletonView';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    RegulationsSkeletonView: undefined;
    RegulationsView: undefined;
  }
}

/** The first is what the customer sees until the first step is known. */
export const regulationsGroup = [
  loadedScreen('RegulationsSkeletonView', RegulationsSkeletonView, { headerShown: false }),
  screen('RegulationsView', () => import('./RegulationsView'), {
    titleKey: 'ViewTitles:ConfirmConsentsView',
    animation: 'none',
  }),
];
