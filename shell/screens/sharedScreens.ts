import { lateScreen } from '../navigation/lateScreen';
import { screen } from '../navigation/routes';
import type { GenericInfoViewParams } from './article/GenericInfoView';
import type { GenericWebViewParams } from './GenericWebView';
import { TodoView } from './TodoView';

declare module '../navigation/routes' {
  interface AppRoutes {
    GenericWebView: GenericWebViewParams;
    GenericInfoView: GenericInfoViewParams;
    TodoView: undefined;
  }
}

/** Screens that every part of the app opens. */
export const sharedScreens = [
  screen(
    'GenericWebView',
    lateScreen(() => import('./GenericWebView').then((m) => m.GenericWebView)),
    { headerShown: false },
  ),
  screen(
    'GenericInfoView',
    lateScreen(() => import('./article/GenericInfoView').then((m) => m.GenericInfoView)),
  ),
  screen('TodoView', TodoView, { titleKey: 'TodoView:Title' }),
];
