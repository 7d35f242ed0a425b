import { screen } from '@/shell/navigation';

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
  screen('BiometricsInfoView', () => import('./screens/BiometricsInfoView')),
  screen('BiometricsSetupView', () => import('./screens/BiometricsSetupView')),
  screen('PinSetupView', () => import('./screens/PinSetupView'), { titleKey: 'ViewTitles:PinSetupView' }),
  screen('PinSetupConfirmView', () => import('./screens/PinSetupConfirmView'), {
    titleKey: 'ViewTitles:PinSetupConfirmView',
  }),
  screen('BiometricsResultView', () => import('./screens/BiometricsResultView')),
];
