import { lateScreen } from '../navigation/lateScreen';
import { screen } from '../navigation/routes';
import type { GenericInfoViewParams } from './article/GenericInfoView';
import type { GenericWebViewParams } from './GenericWebView';
import { TodoView } from './TodoView';

/**
 * Each key must match a name given to `screen` below; `undefined` marks a route without
 * parameters.
 */
declare module '../navigation/routes' {
  interface AppRoutes {
    GenericWebView: GenericWebViewParams;
    GenericInfoView: GenericInfoViewParams;
    TodoView: undefined;
  }
}

/** One web page, for every stack that shows some. */
export const WebPageScreen = lateScreen(() => import('./GenericWebView').then((m) => m.GenericWebView));

/** Screens that every part of the app opens. */
export const sharedScreens = [
  screen('GenericWebView', WebPageScreen, { headerShown: false }),
  screen(
    'GenericInfoView',
    lateScreen(() => import('./article/GenericInfoView').then((m) => m.GenericInfoView)),
  ),
  screen('TodoView', TodoView, { titleKey: 'TodoView:Title' }),
];
