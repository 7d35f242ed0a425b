import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    RegisterAccountInfoView: undefined;
    RegisterAccountView: undefined;
    RegisterAccountConfirmConsentsView: undefined;
    RegisterAccountEmailSent: undefined;
    RegisterAccountCodeExpired: undefined;
    /** In the login flow a refused sign-in has asked for the code, not a registration. */
    RegisterAccountOtpView: { isLoginFlow?: boolean };
    RegisterAccountResultView: undefined;
  }
}

const title = { titleKey: 'ViewTitles:RegisterAccountView' };

const resultScreen = (titleKey: string) =>
  screen(
    'RegisterAccountResultView',
    lateScreen(() => import('./screens/RegisterAccountResultView').then((m) => m.RegisterAccountResultView)),
    { titleKey },
  );

/** A new account, from the first page to the activated account. */
export const registrationGroup = [
  screen(
    'RegisterAccountInfoView',
    lateScreen(() => import('./screens/RegisterAccountInfoView').then((m) => m.RegisterAccountInfoView)),
    title,
  ),
  screen(
    'RegisterAccountView',
    lateScreen(() => import('./screens/RegisterAccountView').then((m) => m.RegisterAccountView)),
    title,
  ),
  screen(
    'RegisterAccountConfirmConsentsView',
    lateScreen(() =>
      import('./screens/RegisterAccountConfirmConsentsView').then(
        (m) => m.RegisterAccountConfirmConsentsView,
      ),
    ),
    { titleKey: 'ViewTitles:ConfirmConsentsView' },
  ),
  screen(
    'RegisterAccountEmailSent',
    lateScreen(() => import('./screens/RegisterAccountEmailSent').then((m) => m.RegisterAccountEmailSent)),
    title,
  ),
  screen(
    'RegisterAccountCodeExpired',
    lateScreen(() =>
      import('./screens/RegisterAccountCodeExpired').then((m) => m.RegisterAccountCodeExpired),
    ),
    title,
  ),
  screen(
    'RegisterAccountOtpView',
    lateScreen(() => import('./screens/RegisterAccountOtpView').then((m) => m.RegisterAccountOtpView)),
    title,
    { isLoginFlow: false },
  ),
  resultScreen('ViewTitles:RegisterAccountView'),
];

/**
 * The first screen of a session that an activation code has opened: the signed-in area begins with it while
 * `selectShowRegisterResultView` holds.
 */
export const registerAccountResultGroup = [resultScreen('ViewTitles:RegisterAccountResultView')];
