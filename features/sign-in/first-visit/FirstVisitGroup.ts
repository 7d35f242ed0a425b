import { loadedScreen, screen } from '@/shell/navigation';

import { UserTypeSelectionView } from './UserTypeSelectionView';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    UserTypeSelectionView: undefined;
    AccountBenefitsView: undefined;
  }
}

/** What is asked once on each device. */
export const firstVisitGroup = [
  // The first screen of most customers comes with the navigator: it stands as soon as the start picture has played.
  loadedScreen('UserTypeSelectionView', UserTypeSelectionView, { headerShown: false, titleKey: null }),
  screen('AccountBenefitsView', () => import('./AccountBenefitsView')),
];
