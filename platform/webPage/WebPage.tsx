import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';

import { openUrl } from '@/platform/appLinks';

import { isPage, pageUrl } from './pageUrl';
import type { WebPageProps } from './types';

/** A page that fills its place. Calls, mails and the like that it asks for go to the system. */
export function WebPage({
  url,
  title,
  onNavigate,
  onLoadEnd,
  renderFailure,
  downloadNotice,
  onMessage,
  script,
}: WebPageProps): ReactNode {
  const [attempt, setAttempt] = useState(0);
  return (
    <WebView
      key={attempt}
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
      renderError={() => (
        <View style={StyleSheet.absoluteFill}>{renderFailure(() => setAttempt(attempt + 1))}</View>
      )}
      onMessage={({ nativeEvent }: WebViewMessageEvent) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={script && `${script};true`}
      downloadingMessage={downloadNotice}
      paymentRequestEnabled
      setSupportMultipleWindows={false}
    />
  );
}
