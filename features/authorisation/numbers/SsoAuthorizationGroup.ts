/*
 * Builds the navigation entries for proving a number or an instalment agreement. Six entries have
 * fixed titles and are made once, when the module loads. The other two end their title key in the
 * service type, so `ssoAuthorizationGroup` makes them on each call and appends them to the fixed
 * ones. Every component sits behind a dynamic import wrapped in `lateScreen`.
 */
import type { AuthorizationServiceType } from '@/core/store';
import { lateScreen, screen } from '@/shell/navigation';

/**
 * Merges these names into the shell's `AppRoutes` interface by declaration merging. `undefined`
 * marks a route that takes no parameters.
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

/**
 * Wrapped at module level although their entries are built per call: a wrapper made inside the
 * function would be a new component type each time, and React would unmount the old screen with
 * its state.
 */
const OtpSSOView = lateScreen(() => import('./screens/OtpSSOView').then((m) => m.OtpSSOView));
const SuccessSSOView = lateScreen(() => import('./screens/SuccessSSOView').then((m) => m.SuccessSSOView));

const screens = [
  screen(
    'SelectSSOServicesView',
    lateScreen(() => import('./screens/SelectSSOServicesView').then((m) => m.SelectSSOServicesView)),
    { titleKey: 'SelectSSOServicesView:SSOViewTitle' },
  ),
  screen(
    'AuthorizationSSOView',
    lateScreen(() => import('./screens/AuthorizationSSOView').then((m) => m.AuthorizationSSOView)),
    { titleKey: 'AuthorizationSSOView:SSOViewTitle' },
  ),
  screen(
    'AddSSOInstallmentsView',
    lateScreen(() => import('./screens/AddSSOInstallmentsView').then((m) => m.AddSSOInstallmentsView)),
    { titleKey: 'AddSSOInstallmentsView:SSOViewTitle' },
  ),
  screen(
    'ErrorSSoInstallmentView',
    lateScreen(() => import('./screens/ErrorSSoInstallmentView').then((m) => m.ErrorSSoInstallmentView)),
    { titleKey: 'ErrorSSoInstallmentView:SSOViewTitle' },
  ),
  screen(
    'OtpSelectorView',
    lateScreen(() => import('./screens/OtpSelectorView').then((m) => m.OtpSelectorView)),
    { titleKey: 'OtpSelectorView:SSOViewTitle' },
  ),
  screen(
    'UnSuccessfulSSOView',
    lateScreen(() => import('./screens/UnSuccessfulSSOView').then((m) => m.UnSuccessfulSSOView)),
    { titleKey: 'UnSuccessfulSSOView:SSOViewTitle' },
    { status: 'BLOCKED' },
  ),
];

/** Tying numbers and instalment agreements to the account, as the onboarding machine's `SSOAuthorizationProcess` leads. */
export const ssoAuthorizationGroup = (serviceType: AuthorizationServiceType) => [
  ...screens,
  screen('OtpSSOView', OtpSSOView, { titleKey: `OtpSSOView:SSOViewTitle.${serviceType}` }),
  screen('SuccessSSOView', SuccessSSOView, {
    titleKey: `SuccessSSOView:SSOViewTitle.${serviceType}`,
    gestureEnabled: false,
  }),
];
