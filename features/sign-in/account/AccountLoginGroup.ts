/*
 * Registers three screens without parameters, each through an import function. The sign-in screen
 * names NoInternetConnectionView among its results, and InvalidApplicationView is the one that
 * goes without a header.
 */
import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SSOLoginView: undefined;
    NoInternetConnectionView: undefined;
    InvalidApplicationView: undefined;
  }
}

/** Signing in with an account, and what may stand in the way. */
export const accountLoginGroup = [
  screen('SSOLoginView', () => import('./SSOLoginView'), { results: ['NoInternetConnectionView'] }),
  screen('NoInternetConnectionView', () => import('./NoInternetConnectionView'), {
    titleKey: 'NoInternetConnectionView:Header',
  }),
  screen('InvalidApplicationView', () => import('./InvalidApplicationView'), { headerShown: false }),
];
