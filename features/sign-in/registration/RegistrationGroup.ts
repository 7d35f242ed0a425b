import type { TextAddress } from '@/core/i18n';
import { screen } from '@/shell/navigation';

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

const title = { titleKey: 'ViewTitles:RegisterAccountView' } as const;

const resultScreen = (titleKey: TextAddress) =>
  screen('RegisterAccountResultView', () => import('./RegisterAccountResultView'), { titleKey });

/** A new account, from the first page to the activated account. */
export const registrationGroup = [
  screen('RegisterAccountInfoView', () => import('./RegisterAccountInfoView'), title),
  screen('RegisterAccountView', () => import('./RegisterAccountView'), title),
  screen('RegisterAccountConfirmConsentsView', () => import('./RegisterAccountConfirmConsentsView'), {
    results: ['RegisterAccountEmailSent'],
    titleKey: 'ViewTitles:ConfirmConsentsView',
  }),
  screen('RegisterAccountEmailSent', () => import('./RegisterAccountEmailSent'), title),
  screen('RegisterAccountCodeExpired', () => import('./RegisterAccountCodeExpired'), title),
  screen(
    'RegisterAccountOtpView',
    () => import('./RegisterAccountOtpView'),
    { ...title, results: ['RegisterAccountCodeExpired', 'RegisterAccountResultView'] },
    { isLoginFlow: false },
  ),
  resultScreen('ViewTitles:RegisterAccountView'),
];

/**
 * The first screen of a session that an activation code has opened: the signed-in area begins with it while
 * `selectShowRegisterResultView` holds.
 */
export const registerAccountResultGroup = [resultScreen('ViewTitles:RegisterAccountResultView')];
