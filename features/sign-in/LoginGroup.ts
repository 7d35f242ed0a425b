import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    UserTypeSelectionView: undefined;
    AccountBenefitsView: undefined;
    SSOLoginView: undefined;
  }
}

const hidden = { headerShown: false };

export const loginGroup = [
  screen(
    'UserTypeSelectionView',
    lateScreen(() => import('./screens/UserTypeSelectionView').then((m) => m.UserTypeSelectionView)),
    hidden,
  ),
  screen(
    'AccountBenefitsView',
    lateScreen(() => import('./screens/AccountBenefitsView').then((m) => m.AccountBenefitsView)),
    { titleKey: 'ViewTitles:AccountBenefitsView' },
  ),
  screen(
    'SSOLoginView',
    lateScreen(() => import('./screens/SSOLoginView').then((m) => m.SSOLoginView)),
    { titleKey: 'ViewTitles:SSOLoginView', headerBackVisible: false },
  ),
];
