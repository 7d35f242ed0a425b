import { loadedScreen } from '@/shell/navigation';
import { WebPageScreen, type GenericWebViewParams } from '@/shell/screens';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    HelpWebView: GenericWebViewParams;
  }
}

/** The web pages of customer care: in the help area's own stack, and in the app's for all who open them elsewhere. */
export const helpGroup = [loadedScreen('HelpWebView', WebPageScreen, { headerShown: false })];
