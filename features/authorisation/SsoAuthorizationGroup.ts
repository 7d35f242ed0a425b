import type { AuthorizationServiceType } from '@/core/store';
import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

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

const OtpSSOView = lateScreen(() => import('./one-time-codes/OtpSSOView').then((m) => m.OtpSSOView));
const SuccessSSOView = lateScreen(() => import('./SuccessSSOView').then((m) => m.SuccessSSOView));

const screens = [
  screen('SelectSSOServicesView', () => import('./SelectSSOServicesView'), {
    titleKey: 'SelectSSOServicesView:SSOViewTitle',
  }),
  screen('AuthorizationSSOView', () => import('./numbers/AuthorizationSSOView'), {
    titleKey: 'AuthorizationSSOView:SSOViewTitle',
  }),
  screen('AddSSOInstallmentsView', () => import('./agreements/AddSSOInstallmentsView'), {
    titleKey: 'AddSSOInstallmentsView:SSOViewTitle',
  }),
  screen('ErrorSSoInstallmentView', () => import('./agreements/ErrorSSoInstallmentView'), {
    titleKey: 'ErrorSSoInstallmentView:SSOViewTitle',
  }),
  screen('OtpSelectorView', () => import('./one-time-codes/OtpSelectorView'), {
    titleKey: 'OtpSelectorView:SSOViewTitle',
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
  loadedScreen('OtpSSOView', OtpSSOView, { titleKey: `OtpSSOView:SSOViewTitle.${serviceType}` }),
  loadedScreen('SuccessSSOView', SuccessSSOView, {
    titleKey: `SuccessSSOView:SSOViewTitle.${serviceType}`,
    gestureEnabled: false,
  }),
];
