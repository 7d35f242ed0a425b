import { lateScreen, screen } from '@/shell/navigation';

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
  screen(
    'TrustedDeviceAuthorizationView',
    lateScreen(() =>
      import('./screens/TrustedDeviceAuthorizationView').then((m) => m.TrustedDeviceAuthorizationView),
    ),
  ),
  screen(
    'NewTrustedDeviceAuthorizationView',
    lateScreen(() =>
      import('./screens/NewTrustedDeviceAuthorizationView').then((m) => m.NewTrustedDeviceAuthorizationView),
    ),
  ),
  screen(
    'TrustedDeviceTwoStepVerificationView',
    lateScreen(() =>
      import('./screens/TrustedDeviceTwoStepVerificationView').then(
        (m) => m.TrustedDeviceTwoStepVerificationView,
      ),
    ),
  ),
  screen(
    'TrustedDeviceOtpView',
    lateScreen(() => import('./screens/TrustedDeviceOtpView').then((m) => m.TrustedDeviceOtpView)),
  ),
  screen(
    'TrustedDeviceResultView',
    lateScreen(() => import('./screens/TrustedDeviceResultView').then((m) => m.TrustedDeviceResultView)),
    {},
    { success: false },
  ),
];
