import { useRef, useState, type ReactNode } from 'react';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';

import { openUrl } from '@/platform/appLinks';

import { isPage, pageUrl, pageWithoutApp } from './pageUrl';
import type { WebPageProps } from './types';

/** A page that fills its place. Calls, mails and the like that it asks for go to the system. */
export function WebPage({
  url,
  title,
  onNavigate,
  onLoadEnd,
  renderFailure,
  downloadNotice,
  refusalNotice,
  onMessage,
  script,
}: WebPageProps): ReactNode {
  const [hasFailed, setFailed] = useState(false);
  const view = useRef<WebView>(null);
  if (hasFailed) return renderFailure(() => setFailed(false));
  return (
    <WebView
      ref={view}
      source={{ uri: pageUrl(url) }}
      accessibilityLabel={title}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        if (isPage(request.url)) return true;
        // The page itself goes there: given as this one's source, the same address would be followed only once.
        const leadOn = () =>
          view.current?.injectJavaScript(`location.assign(${JSON.stringify(pageWithoutApp(request.url))})`);
        openUrl(request.url)
          .catch(leadOn)
          .catch(() => console.warn('A web page asked for an address that nothing opens'));
        return false;
      }}
      onNavigationStateChange={(state) => onNavigate?.(state.url)}
      onLoadProgress={({ nativeEvent }) => onNavigate?.(nativeEvent.url)}
      onLoadEnd={onLoadEnd}
      // Unheard, an error goes to the log with its address, which may hold a token.
      onError={() => setFailed(true)}
      // Android ends the page's process when memory is short, as while the customer confirms a payment in another app.
      onRenderProcessGone={() => {
        onLoadEnd?.();
        setFailed(true);
      }}
      onMessage={({ nativeEvent }: WebViewMessageEvent) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={script && `${script};true`}
      downloadingMessage={downloadNotice}
      lackPermissionToDownloadMessage={refusalNotice}
      paymentRequestEnabled
      setSupportMultipleWindows={false}
    />
  );
}
