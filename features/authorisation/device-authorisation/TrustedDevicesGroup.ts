/*
 * Registers the screens of the trusted device process, each loaded by a dynamic import, and adds
 * their names and parameters to the app's route types.
 */
import { screen } from '@/shell/navigation';

/**
 * Merges into the existing `AppRoutes` interface, so a screen added below needs its entry here
 * too.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    TrustedDeviceAuthorizationView: undefined;
    NewTrustedDeviceAuthorizationView: undefined;
    TrustedDeviceTwoStepVerificationView: undefined;
    TrustedDeviceOtpView: undefined;
    /**
     * Required, because the result screen reads it to choose both its texts and what its button
     * does.
     */
    TrustedDeviceResultView: { success: boolean };
  }
}

/**
 * `as const` keeps the literal route name, which a plain array would widen to `string`.
 */
const results = ['TrustedDeviceResultView'] as const;

/** Making a device trusted, and changing where its codes go, as the onboarding machine's `TrustedDevicesProcess` leads. */
export const trustedDevicesGroup = [
  screen('TrustedDeviceAuthorizationView', () => import('./TrustedDeviceAuthorizationView'), {
    titleKey: null,
    results,
  }),
  screen('NewTrustedDeviceAuthorizationView', () => import('./NewTrustedDeviceAuthorizationView'), {
    titleKey: null,
    results,
  }),
  screen('TrustedDeviceTwoStepVerificationView', () => import('./TrustedDeviceTwoStepVerificationView'), {
    titleKey: null,
    results,
  }),
  screen('TrustedDeviceOtpView', () => import('./TrustedDeviceOtpView'), {
    titleKey: null,
    results,
  }),
  screen(
    'TrustedDeviceResultView',
    () => import('./TrustedDeviceResultView'),
    { titleKey: null },
    { success: false },
  ),
];
