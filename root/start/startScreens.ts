/*
 * Registers the start's screens: the splash by itself, and a list of those that may come after it.
 * The splash and the error screen are imported directly, while the other two are loaded through
 * import(), with lateScreen given the component taken from the module.
 */
import { lateScreen, screen } from '@/shell/navigation';
import { DataLoadErrorView } from '@/shell/screens';

import { SplashScreenView } from './SplashScreenView';

/**
 * Merges these names into the app's routes; undefined says that a screen takes no parameters.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SplashScreenView: undefined;
    ServiceWorkView: undefined;
    UpdateAppView: undefined;
  }
}

const hidden = { headerShown: false };

/** Every way into the app leads through it. */
export const splash = screen('SplashScreenView', SplashScreenView, hidden);

/**
 * Exported by itself and also part of startScreens below.
 */
export const dataLoadError = screen('DataLoadErrorView', DataLoadErrorView, {
  titleKey: 'DataLoadErrorView:Header',
  headerBackVisible: false,
});

/** What may stand between the start and the app. */
export const startScreens = [
  screen(
    'ServiceWorkView',
    lateScreen(() => import('./ServiceWorkView').then((m) => m.ServiceWorkView)),
    hidden,
  ),
  dataLoadError,
  screen(
    'UpdateAppView',
    lateScreen(() => import('./UpdateAppView').then((m) => m.UpdateAppView)),
    hidden,
  ),
];
