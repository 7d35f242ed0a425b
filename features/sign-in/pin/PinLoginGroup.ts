import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    BiometricsLoginView: undefined;
    PinLoginView: undefined;
  }
}

/** Signing in with the PIN or the biometrics that an earlier session has set up. */
export const pinLoginGroup = [
  screen(
    'BiometricsLoginView',
    lateScreen(() => import('./screens/BiometricsLoginView').then((m) => m.BiometricsLoginView)),
  ),
  screen(
    'PinLoginView',
    lateScreen(() => import('./screens/PinLoginView').then((m) => m.PinLoginView)),
    { titleKey: 'ViewTitles:PinLoginView' },
  ),
];
