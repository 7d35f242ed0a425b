import { loadedScreen, screen } from '@/shell/navigation';
import { DataLoadErrorView } from '@/shell/screens';

import { SplashScreenView } from './SplashScreenView';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SplashScreenView: undefined;
    ServiceWorkView: undefined;
    UpdateAppView: undefined;
  }
}

const hidden = { headerShown: false };

/** Every way into the app leads through it. */
export const splash = loadedScreen('SplashScreenView', SplashScreenView, hidden);

export const dataLoadError = loadedScreen('DataLoadErrorView', DataLoadErrorView, {
  titleKey: 'DataLoadErrorView:Header',
  headerBackVisible: false,
});

/** What may stand between the start and the app. */
export const startGroup = [
  screen('ServiceWorkView', () => import('./ServiceWorkView'), hidden),
  dataLoadError,
  screen('UpdateAppView', () => import('./UpdateAppView'), hidden),
];
