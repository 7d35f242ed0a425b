import { settings } from '@/core/settings';
import { canOpenUrl, openUrl } from '@/platform/appLinks';

const appUrl = 'ruvudoru://login';

/** Opens the pay-TV provider's app, or its page in the store. */
export const navigateToDorna = () =>
  void canOpenUrl(appUrl)
    .then((isInstalled) => openUrl(isInstalled ? appUrl : settings.payTvAppUrl))
    .catch((error: unknown) => console.warn('Error during redirection:', error));
