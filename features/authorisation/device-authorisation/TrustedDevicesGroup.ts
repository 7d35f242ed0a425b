import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    TrustedDeviceAuthorizationView: undefined;
    NewTrustedDeviceAuthorizationView: undefined;
    TrustedDeviceTwoStepVerificationView: undefined;
    TrustedDeviceOtpView: undefined;
    TrustedDeviceResultView: { success: boolean };
  }
}

/** Making a device trusted, and changing where its codes go, as the onboarding machine's `TrustedDevicesProcess` leads. */
export const trustedDevicesGroup = [
  screen('TrustedDeviceAuthorizationView', () => import('./TrustedDeviceAuthorizationView'), {
    titleKey: null,
  }),
  screen('NewTrustedDeviceAuthorizationView', () => import('./NewTrustedDeviceAuthorizationView'), {
    titleKey: null,
  }),
  screen('TrustedDeviceTwoStepVerificationView', () => import('./TrustedDeviceTwoStepVerificationView'), {
    titleKey: null,
  }),
  screen('TrustedDeviceOtpView', () => import('./TrustedDeviceOtpView'), { titleKey: null }),
  screen(
    'TrustedDeviceResultView',
    () => import('./TrustedDeviceResultView'),
    { titleKey: null },
    { success: false },
  ),
];
