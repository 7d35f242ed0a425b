/*
 * Registers the trusted-device screens and the types of their route parameters. Each screen is
 * given as a function with a dynamic import, so its module is loaded only when that function is
 * called.
 */
import { screen } from '@/shell/navigation';

/**
 * Merges these names into the shared AppRoutes interface. The names must match those given to
 * screen below.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    TrustedDeviceAuthorizationView: undefined;
    NewTrustedDeviceAuthorizationView: undefined;
    TrustedDeviceTwoStepVerificationView: undefined;
    TrustedDeviceOtpView: undefined;
    /**
     * The one route here with a parameter; the group supplies false for it.
     */
    TrustedDeviceResultView: { success: boolean };
  }
}

/** Making a device trusted, and changing where its codes go, as the onboarding machine's `TrustedDevicesProcess` leads. */
export const trustedDevicesGroup = [
  screen('TrustedDeviceAuthorizationView', () => import('./screens/TrustedDeviceAuthorizationView')),
  screen('NewTrustedDeviceAuthorizationView', () => import('./screens/NewTrustedDeviceAuthorizationView')),
  screen(
    'TrustedDeviceTwoStepVerificationView',
    () => import('./screens/TrustedDeviceTwoStepVerificationView'),
  ),
  screen('TrustedDeviceOtpView', () => import('./screens/TrustedDeviceOtpView')),
  screen(
    'TrustedDeviceResultView',
    () => import('./screens/TrustedDeviceResultView'),
    {},
    { success: false },
  ),
];
