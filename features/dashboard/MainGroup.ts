import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    MainCommonView: undefined;
  }
}

const loadMainView = () => import('./screens/MainView/MainCommonView').then((m) => m.MainCommonView);

/** The home screen as the first area of the signed-in app. */
export const MainCommonView = lateScreen(loadMainView);

/** The same screen as a route of its own, for links that lead home. */
export const mainGroup = [screen('MainCommonView', lateScreen(loadMainView), { headerShown: false })];
