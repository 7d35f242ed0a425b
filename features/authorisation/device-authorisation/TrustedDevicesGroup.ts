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
  screen('TrustedDeviceAuthorizationView', () => import('./TrustedDeviceAuthorizationView')),
  screen('NewTrustedDeviceAuthorizationView', () => import('./NewTrustedDeviceAuthorizationView')),
  screen('TrustedDeviceTwoStepVerificationView', () => import('./TrustedDeviceTwoStepVerificationView')),
  screen('TrustedDeviceOtpView', () => import('./TrustedDeviceOtpView')),
  screen('TrustedDeviceResultView', () => import('./TrustedDeviceResultView'), {}, { success: false }),
];
