import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    BiometricsLoginView: undefined;
    PinLoginView: undefined;
  }
}

const results = ['NoInternetConnectionView'] as const;

/** Signing in with the PIN or the biometrics that an earlier session has set up. */
export const pinLoginGroup = [
  screen('BiometricsLoginView', () => import('./BiometricsLoginView'), { titleKey: null, results }),
  screen('PinLoginView', () => import('./PinLoginView'), { results }),
];
