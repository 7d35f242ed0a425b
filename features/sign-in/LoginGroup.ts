import { lateScreen, screen } from '@/shell/navigation';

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
  screen('UserTypeSelectionView', UserTypeSelectionView, hidden),
  screen(
    'AutomaticLoginView',
    lateScreen(() => import('./screens/AutomaticLoginView').then((m) => m.AutomaticLoginView)),
    hidden,
  ),
  screen(
    'AutomaticLoginWifiEnabledView',
    lateScreen(() =>
      import('./screens/AutomaticLoginWifiEnabledView').then((m) => m.AutomaticLoginWifiEnabledView),
    ),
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
    { titleKey: 'ViewTitles:SSOLoginView' },
  ),
  ...businessGroup,
  ...pinLoginGroup,
  ...registrationGroup,
  ...forgotPasswordGroup,
  screen(
    'NoInternetConnectionView',
    lateScreen(() => import('./screens/NoInternetConnectionView').then((m) => m.NoInternetConnectionView)),
    { titleKey: 'NoInternetConnectionView:Header' },
  ),
  screen(
    'InvalidApplicationView',
    lateScreen(() => import('./screens/InvalidApplicationView').then((m) => m.InvalidApplicationView)),
    hidden,
  ),
  screen(
    'AdminLoginDeepLink',
    lateScreen(() => import('./screens/AdminLoginView').then((m) => m.AdminLoginView)),
    hidden,
  ),
];
