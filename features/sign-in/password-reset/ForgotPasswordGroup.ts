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
  screen('ForgotPasswordView', () => import('./ForgotPasswordView'), {
    titleKey: 'ViewTitles:ForgotPasswordView',
  }),
  screen('SendEmailSuccessView', () => import('./SendEmailSuccessView'), {
    titleKey: 'ViewTitles:SendEmailSuccessView',
  }),
  screen('NewPasswordView', () => import('./NewPasswordView'), {
    titleKey: 'ViewTitles:NewPasswordView',
  }),
  screen('NewPasswordSuccessView', () => import('./NewPasswordSuccessView'), {
    titleKey: 'ViewTitles:NewPasswordView',
  }),
  screen('NewPasswordErrorView', () => import('./NewPasswordErrorView'), {
    titleKey: 'ViewTitles:NewPasswordErrorView',
  }),
  screen('LinkExpiredView', () => import('./LinkExpiredView'), { titleKey: 'ViewTitles:LinkExpiredView' }),
  screen('ForgotPasswordOtpCodeView', () => import('./ForgotPasswordOtpCodeView'), {
    titleKey: 'ViewTitles:ForgotPasswordOtpCodeView',
  }),
];
