import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

import { businessGroup } from './BusinessGroup';
import { forgotPasswordGroup } from './password-reset';
import { pinLoginGroup } from './pin';
import { registrationGroup } from './registration';
import { UserTypeSelectionView } from './screens/UserTypeSelectionView';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    UserTypeSelectionView: undefined;
    AutomaticLoginView: undefined;
    AutomaticLoginWifiEnabledView: undefined;
    AccountBenefitsView: undefined;
    SSOLoginView: undefined;
    NoInternetConnectionView: undefined;
    InvalidApplicationView: undefined;
    /** Texts, as the link gave them. */
    AdminLoginDeepLink: Record<string, string | undefined> | undefined;
  }
}

const hidden = { headerShown: false };

/** Every screen before sign-in. */
export const loginGroup = [
  // The first screen of most customers comes with the navigator: it stands as soon as the start picture has played.
  loadedScreen('UserTypeSelectionView', UserTypeSelectionView, hidden),
  screen('AutomaticLoginView', () => import('./screens/AutomaticLoginView'), hidden),
  screen('AutomaticLoginWifiEnabledView', () => import('./screens/AutomaticLoginWifiEnabledView'), hidden),
  screen('AccountBenefitsView', () => import('./screens/AccountBenefitsView'), {
    titleKey: 'ViewTitles:AccountBenefitsView',
  }),
  screen('SSOLoginView', () => import('./screens/SSOLoginView'), { titleKey: 'ViewTitles:SSOLoginView' }),
  ...businessGroup,
  ...pinLoginGroup,
  ...registrationGroup,
  ...forgotPasswordGroup,
  screen('NoInternetConnectionView', () => import('./screens/NoInternetConnectionView'), {
    titleKey: 'NoInternetConnectionView:Header',
  }),
  screen('InvalidApplicationView', () => import('./screens/InvalidApplicationView'), hidden),
  loadedScreen(
    'AdminLoginDeepLink',
    lateScreen(() => import('./screens/AdminLoginView').then((m) => m.AdminLoginView)),
    hidden,
  ),
];
