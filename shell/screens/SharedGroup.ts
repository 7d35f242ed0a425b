import { lateScreen } from '../navigation/lateScreen';
import { loadedScreen } from '../navigation/routes';
import { screen } from '../navigation/screen';
import type { GenericInfoViewParams } from './article/GenericInfoView';
import type { GenericWebViewParams } from './GenericWebView';
import type { OutcomePlace } from '../forms/useSubmission';
import { TodoView } from './TodoView';

declare module '../navigation/routes' {
  interface AppRoutes {
    GenericWebView: GenericWebViewParams;
    GenericInfoView: GenericInfoViewParams;
    TodoView: undefined;
    UnknownOutcomeView: { place: OutcomePlace };
  }
}

/** One web page, for every stack that shows some. */
export const WebPageScreen = lateScreen(() => import('./GenericWebView').then((m) => m.GenericWebView));

/** Takes the place of a form whose answer was lost. */
export const unknownOutcome = screen('UnknownOutcomeView', () => import('./UnknownOutcomeView'), {
  titleKey: null,
});

/** Screens that every part of the app opens. */
export const sharedGroup = [
  loadedScreen('GenericWebView', WebPageScreen, { headerShown: false }),
  screen('GenericInfoView', () => import('./article/GenericInfoView'), { titleKey: null }),
  loadedScreen('TodoView', TodoView, { titleKey: 'TodoView:Title' }),
];
