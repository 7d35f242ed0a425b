import { screen } from '@/shell/navigation';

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
  screen('ForgotPasswordView', () => import('./screens/ForgotPasswordView'), {
    titleKey: 'ViewTitles:ForgotPasswordView',
  }),
  screen('SendEmailSuccessView', () => import('./screens/SendEmailSuccessView'), {
    titleKey: 'ViewTitles:SendEmailSuccessView',
  }),
  screen('NewPasswordView', () => import('./screens/NewPasswordView'), {
    titleKey: 'ViewTitles:NewPasswordView',
  }),
  screen('NewPasswordSuccessView', () => import('./screens/endScreens'), {
    titleKey: 'ViewTitles:NewPasswordView',
  }),
  screen('NewPasswordErrorView', () => import('./screens/endScreens'), {
    titleKey: 'ViewTitles:NewPasswordErrorView',
  }),
  screen('LinkExpiredView', () => import('./screens/endScreens'), { titleKey: 'ViewTitles:LinkExpiredView' }),
  screen('ForgotPasswordOtpCodeView', () => import('./screens/ForgotPasswordOtpCodeView'), {
    titleKey: 'ViewTitles:ForgotPasswordOtpCodeView',
  }),
];
