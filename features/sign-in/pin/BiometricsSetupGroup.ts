/*
 * Registers the set-up screens with the navigation, each behind an import function that loads its
 * module on call. The views with a null title key set their header themselves, because its wording
 * depends on the method.
 */
import { screen } from '@/shell/navigation';

/**
 * Merges these names into the app's route types; undefined means that a route takes no parameters.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    BiometricsInfoView: undefined;
    BiometricsSetupView: undefined;
    PinSetupView: undefined;
    PinSetupConfirmView: undefined;
    BiometricsResultView: undefined;
  }
}

/** A PIN or biometrics for later sign-ins, as the onboarding machine's `BiometricsSetupGroup` leads through it. */
export const biometricsSetupGroup = [
  screen('BiometricsInfoView', () => import('./BiometricsInfoView'), { titleKey: null }),
  screen('BiometricsSetupView', () => import('./BiometricsSetupView'), { titleKey: null }),
  screen('PinSetupView', () => import('./PinSetupView')),
  screen('PinSetupConfirmView', () => import('./PinSetupConfirmView')),
  screen('BiometricsResultView', () => import('./BiometricsResultView'), { titleKey: null }),
];
