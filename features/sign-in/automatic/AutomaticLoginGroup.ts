/*
 * Registers the two automatic sign-in screens, neither of which takes route parameters, and loads
 * the code of each through a dynamic import, with the header hidden.
 */
import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    AutomaticLoginView: undefined;
    AutomaticLoginWifiEnabledView: undefined;
  }
}

const hidden = { headerShown: false };

/** The mobile network says who is calling. */
export const automaticLoginGroup = [
  screen('AutomaticLoginView', () => import('./AutomaticLoginView'), hidden),
  screen('AutomaticLoginWifiEnabledView', () => import('./AutomaticLoginWifiEnabledView'), hidden),
];
