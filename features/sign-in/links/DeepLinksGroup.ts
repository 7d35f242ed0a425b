import { loadedScreen } from '@/shell/navigation';

import {
  ForgotPasswordConfirmationCodeDeeplink,
  RegisterAccountConfirmationCodeDeeplink,
  type ConfirmationCodeDeepLinkParams,
} from './confirmationCodeLinks';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    RegisterAccountConfirmationCodeDeeplink: ConfirmationCodeDeepLinkParams | undefined;
    ForgotPasswordConfirmationCodeDeeplink: ConfirmationCodeDeepLinkParams | undefined;
  }
}

const hidden = { headerShown: false };

/** Where the links in the operator's e-mails arrive. They stand in the root stack, since they may start the app. */
export const deepLinksGroup = [
  loadedScreen('RegisterAccountConfirmationCodeDeeplink', RegisterAccountConfirmationCodeDeeplink, hidden),
  loadedScreen('ForgotPasswordConfirmationCodeDeeplink', ForgotPasswordConfirmationCodeDeeplink, hidden),
];
