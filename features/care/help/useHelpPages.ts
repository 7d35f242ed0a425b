import { settings } from '@/core/settings';
import { openPhone } from '@/platform/appLinks';
import { useAppNavigation } from '@/shell/navigation';
import { selfClosingPage } from '@/shell/screens';
import { useAppTheme } from '@/ui-kit';

import type { HelpChannel } from '../contactToken';

/** The pages for those about whom the contact centre could not be told. */
const openPages: Record<Exclude<HelpChannel, 'call'>, string> = {
  contact_form: 'tarvik-form',
  chat: 'widget/webview/tarvik',
  refund: 'tarvik-refund',
};

/** Opens the web pages of customer care inside the app, and its number in the dialler. */
export function useHelpPages() {
  const navigation = useAppNavigation();
  const theme = `theme=${useAppTheme().themeColor}`;

  const openPage = (url: string) => navigation.navigate('HelpWebView', selfClosingPage(url));

  return {
    openFaq: () => openPage(`${settings.customerServicePage}?${theme}`),
    openAmenities: () => openPage(settings.amenitiesPage),
    /** Without an address from the contact centre, everybody's page or number has to do. */
    openChannel(channel: HelpChannel, address?: string) {
      if (channel === 'call') openPhone(address || settings.customerServiceNumber).catch(() => undefined);
      else if (address) openPage(`${address}&${theme}`);
      else openPage(`${settings.contactCentreUrl}/${openPages[channel]}/?${theme}`);
    },
  };
}
