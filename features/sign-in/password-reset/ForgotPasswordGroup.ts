import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ForgotPasswordView: undefined;
    SendEmailSuccessView: undefined;
    ForgotPasswordOtpCodeView: undefined;
    NewPasswordView: undefined;
    NewPasswordSuccessView: undefined;
    NewPasswordErrorView: undefined;
    LinkExpiredView: undefined;
  }
}

/** A new password for a customer who has forgotten the old one. */
export const forgotPasswordGroup = [
  screen(
    'ForgotPasswordView',
    lateScreen(() => import('./screens/ForgotPasswordView').then((m) => m.ForgotPasswordView)),
    { titleKey: 'ViewTitles:ForgotPasswordView' },
  ),
  screen(
    'SendEmailSuccessView',
    lateScreen(() => import('./screens/SendEmailSuccessView').then((m) => m.SendEmailSuccessView)),
    { titleKey: 'ViewTitles:SendEmailSuccessView' },
  ),
  screen(
    'NewPasswordView',
    lateScreen(() => import('./screens/NewPasswordView').then((m) => m.NewPasswordView)),
    { titleKey: 'ViewTitles:NewPasswordView' },
  ),
  screen(
    'NewPasswordSuccessView',
    lateScreen(() => import('./screens/endScreens').then((m) => m.NewPasswordSuccessView)),
    { titleKey: 'ViewTitles:NewPasswordView' },
  ),
  screen(
    'NewPasswordErrorView',
    lateScreen(() => import('./screens/endScreens').then((m) => m.NewPasswordErrorView)),
    { titleKey: 'ViewTitles:NewPasswordErrorView' },
  ),
  screen(
    'LinkExpiredView',
    lateScreen(() => import('./screens/endScreens').then((m) => m.LinkExpiredView)),
    { titleKey: 'ViewTitles:LinkExpiredView' },
  ),
  screen(
    'ForgotPasswordOtpCodeView',
    lateScreen(() => import('./screens/ForgotPasswordOtpCodeView').then((m) => m.ForgotPasswordOtpCodeView)),
    { titleKey: 'ViewTitles:ForgotPasswordOtpCodeView' },
  ),
];
