/*
 * Wraps the floating button with a translated label and a press that opens the chat page in the
 * app's web view, with the current theme colour in the address.
 */
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { useAppTheme } from '@/ui-kit';

import { useAppNavigation } from '../navigation';
import { selfClosingPage } from '../screens';
import { ContactFab } from './ContactFab';

export interface ContactFabUnauthorizedProps {
  expanded: boolean;
  onExpandChanged?: (expanded: boolean) => void;
}

/** Opens the chat for people who are not signed in. */
export function ContactFabUnauthorized(props: ContactFabUnauthorizedProps) {
  const { t } = useTranslation('MainView');
  const navigation = useAppNavigation();
  const { themeColor } = useAppTheme();

  const openChat = () =>
    navigation.navigate(
      'GenericWebView',
      selfClosingPage(`${settings.contactCentreUrl}/widget/webview/ssotarvik/?theme=${themeColor}`),
    );
  // The caller's props come first, so the label and the press set here have the last word.
  return <ContactFab {...props} label={t('ContactFab.Chat')} onPress={openChat} />;
}
