import { settings } from '@/core/settings';
import { useAppNavigation } from '@/shell/navigation';
import { useAppTheme } from '@/ui-kit';

/** Opens the contact centre's chat inside the app. */
export function useChat() {
  const navigation = useAppNavigation();
  const { themeColor } = useAppTheme();

  const openPage = (path: string) =>
    navigation.navigate('GenericWebView', {
      url: `${settings.contactCentreUrl}/widget/webview/${path}/?theme=${themeColor}`,
      scrollBehavior: 'padding',
      callbackUrl: '#close',
      closeOnCallback: true,
    });

  return {
    /** For a customer who is signed in: first comes the number that it is about. */
    openChat: () =>
      navigation.navigate('SelectContextView', { disableAnimation: true, onClose: () => openPage('tarvik') }),
    openUnauthorizedChat: () => openPage('ssotarvik'),
  };
}
