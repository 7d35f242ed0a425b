/*
 * Lists the screens of the password reset for the navigation and adds their names to its route
 * types. Each screen comes as a function that imports it, so its module need not load together
 * with this list.
 */
import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /**
     * undefined: the route takes no parameters. The screens read the address and the company from
     * the store or the login machine.
     */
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
  screen('ForgotPasswordView', () => import('./ForgotPasswordView'), { results: ['SendEmailSuccessView'] }),
  screen('SendEmailSuccessView', () => import('./SendEmailSuccessView')),
  screen('NewPasswordView', () => import('./NewPasswordView'), {
    results: ['NewPasswordSuccessView', 'NewPasswordErrorView'],
  }),
  screen('NewPasswordSuccessView', () => import('./NewPasswordSuccessView'), {
    titleKey: 'ViewTitles:NewPasswordView',
  }),
  screen('NewPasswordErrorView', () => import('./NewPasswordErrorView')),
  screen('LinkExpiredView', () => import('./LinkExpiredView')),
  screen('ForgotPasswordOtpCodeView', () => import('./ForgotPasswordOtpCodeView')),
];
