/*
 * Describes the home screen and the automatic-login information screen to the navigator and adds
 * their names to its route types; neither takes parameters. Their code is imported on demand, with
 * the skeleton standing in for the home screen.
 */
import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

import { HomeSkeleton } from './HomeSkeleton';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    AutomaticLoginInfoView: undefined;
    MainCommonView: undefined;
  }
}

const loadMainView = () => import('./MainCommonView').then((m) => m.MainCommonView);

/** The home screen as the first area of the signed-in app. */
export const MainCommonView = lateScreen(loadMainView, HomeSkeleton);

const options = { headerShown: false };

export const mainGroup = [
  loadedScreen('MainCommonView', lateScreen(loadMainView, HomeSkeleton), options),
  screen('AutomaticLoginInfoView', () => import('./AutomaticLoginInfoView'), options),
];
