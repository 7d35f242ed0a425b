import { screen } from '@/shell/navigation';
import { WebPageScreen, type GenericWebViewParams } from '@/shell/screens';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    HelpWebView: GenericWebViewParams;
  }
}

/** The pages of the help area, where a drawer leaves that area no stack of its own. */
export const drawerGroup = [screen('HelpWebView', WebPageScreen, { headerShown: false })];
