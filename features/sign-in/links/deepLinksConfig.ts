import type { getStateFromPath } from '@react-navigation/native';

import { settings } from '@/core/settings';

type LinksConfig = NonNullable<Parameters<typeof getStateFromPath>[1]>;

/** Where links to the app lead. A link's query becomes the route's parameters. */
export const deepLinksConfig = {
  path: 'tarvik',
  screens: {
    RegisterAccountConfirmationCodeDeeplink: 'register/confirmation-code',
    ForgotPasswordConfirmationCodeDeeplink: 'forgot-password/confirmation-code',
    LoginNavigator: {
      screens: {
        SSOLoginView: 'login',
        ...(settings.administratorLink && { AdminLoginDeepLink: 'admin-login' }),
      },
    },
  },
} as LinksConfig;
