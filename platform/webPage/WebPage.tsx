import { WebView, type WebViewMessageEvent } from 'react-native-webview';

import { openUrl } from '@/platform/appLinks';

import { isPage, pageUrl } from './pageUrl';
import type { WebPageProps } from './types';

/** A page that fills its place. Calls, mails and the like that it asks for go to the system. */
export const WebPage = ({
  url,
  title,
  onNavigate,
  onLoadEnd,
  downloadNotice,
  onMessage,
  script,
}: WebPageProps) => (
  <WebView
    source={{ uri: pageUrl(url) }}
    accessibilityLabel={title}
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={(request) => {
      if (isPage(request.url)) return true;
      openUrl(request.url).catch(() => console.warn('A web page asked for an address that nothing opens'));
      return false;
    }}
    onNavigationStateChange={(state) => onNavigate?.(state.url)}
    onLoadProgress={({ nativeEvent }) => onNavigate?.(nativeEvent.url)}
    onLoadEnd={onLoadEnd}
    onMessage={({ nativeEvent }: WebViewMessageEvent) => onMessage?.(nativeEvent.data)}
    injectedJavaScript={script && `${script};true`}
    downloadingMessage={downloadNotice}
    paymentRequestEnabled
    setSupportMultipleWindows={false}
  />
);
