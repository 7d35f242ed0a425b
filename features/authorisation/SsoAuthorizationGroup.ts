/*
 * Declares the routes for adding numbers and instalment agreements, and builds their list of
 * screens. Most screens are the same for both services and are made once, when the module loads.
 * The titles of the code and success screens depend on the service, so those two are completed
 * when the group is requested.
 */
import type { AuthorizationServiceType } from '@/core/store';
import { loadedScreen, screen } from '@/shell/navigation';

/**
 * Merges these routes into the navigation's own interface, so names and parameters are checked by
 * type. A screen that takes no parameters is undefined here; a new status has to be added to the
 * union.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SelectSSOServicesView: undefined;
    AuthorizationSSOView: undefined;
    AddSSOInstallmentsView: undefined;
    ErrorSSoInstallmentView: undefined;
    OtpSelectorView: undefined;
    OtpSSOView: undefined;
    UnSuccessfulSSOView: { status: 'BLOCKED' | 'NOT_CHANGED' };
    SuccessSSOView: undefined;
  }
}

const results = ['SuccessSSOView', 'UnSuccessfulSSOView', 'ErrorSSoInstallmentView'] as const;

/**
 * Made here for its component, with no title. It stays out of the list below, because the group
 * adds the same route with a title for the service.
 */
const code = screen('OtpSSOView', () => import('./one-time-codes/OtpSSOView'), { titleKey: null, results });
const success = screen('SuccessSSOView', () => import('./SuccessSSOView'), { titleKey: null });

/**
 * UnSuccessfulSSOView reads its status from the route's parameters, so it alone is given
 * parameters here.
 */
const screens = [
  screen('SelectSSOServicesView', () => import('./SelectSSOServicesView'), {
    titleKey: 'SelectSSOServicesView:SSOViewTitle',
  }),
  screen('AuthorizationSSOView', () => import('./numbers/AuthorizationSSOView'), {
    titleKey: 'AuthorizationSSOView:SSOViewTitle',
    results,
  }),
  screen('AddSSOInstallmentsView', () => import('./agreements/AddSSOInstallmentsView'), {
    titleKey: 'AddSSOInstallmentsView:SSOViewTitle',
    results,
  }),
  screen('ErrorSSoInstallmentView', () => import('./agreements/ErrorSSoInstallmentView'), {
    titleKey: 'ErrorSSoInstallmentView:SSOViewTitle',
  }),
  screen('OtpSelectorView', () => import('./one-time-codes/OtpSelectorView'), {
    titleKey: 'OtpSelectorView:SSOViewTitle',
    results,
  }),
  screen(
    'UnSuccessfulSSOView',
    () => import('./UnSuccessfulSSOView'),
    { titleKey: 'UnSuccessfulSSOView:SSOViewTitle' },
    { status: 'BLOCKED' },
  ),
];

/** Tying numbers and instalment agreements to the account, as the onboarding machine's `SSOAuthorizationProcess` leads. */
export const ssoAuthorizationGroup = (serviceType: AuthorizationServiceType) => [
  ...screens,
  loadedScreen('OtpSSOView', code.component, { titleKey: `OtpSSOView:SSOViewTitle.${serviceType}` }),
  loadedScreen('SuccessSSOView', success.component, {
    titleKey: `SuccessSSOView:SSOViewTitle.${serviceType}`,
    gestureEnabled: false,
  }),
];
