import { lateScreen, screen } from '@/shell/navigation';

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
  screen(
    'BiometricsInfoView',
    lateScreen(() => import('./screens/BiometricsInfoView').then((m) => m.BiometricsInfoView)),
  ),
  screen(
    'BiometricsSetupView',
    lateScreen(() => import('./screens/BiometricsSetupView').then((m) => m.BiometricsSetupView)),
  ),
  screen(
    'PinSetupView',
    lateScreen(() => import('./screens/PinSetupView').then((m) => m.PinSetupView)),
    { titleKey: 'ViewTitles:PinSetupView' },
  ),
  screen(
    'PinSetupConfirmView',
    lateScreen(() => import('./screens/PinSetupConfirmView').then((m) => m.PinSetupConfirmView)),
    { titleKey: 'ViewTitles:PinSetupConfirmView' },
  ),
  screen(
    'BiometricsResultView',
    lateScreen(() => import('./screens/BiometricsResultView').then((m) => m.BiometricsResultView)),
  ),
];
