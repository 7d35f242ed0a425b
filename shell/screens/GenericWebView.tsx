import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { makeStale, touchedBy } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { Box, useReTheme, WebViewSpinner } from '@/ui-kit';
import { openUrl } from '@/platform/appLinks';
import { guardPage } from '@/platform/backButton';
import { leadsToDocument, WebPage } from '@/platform/webPage';
import { isWebAddress } from '@/platform/webPage/pageUrl';

import { holdScreen } from '../navigation/heldScreen';
import { useAppNavigation } from '../navigation/routes';
import { LoadFailed } from './LoadFailed';

export interface GenericWebViewParams {
  url: string;
  /** Reaching an address that contains this is the callback: how a page reports that it is done. */
  callbackUrl?: string;
  onCallback?: () => void;
  closeOnCallback?: boolean;
  /** The customer pays there: links wait until the page has gone. */
  isPayment?: boolean;
  /** With a title the screen has a header; a blank makes an empty one. */
  headerTitle?: string;
}

const hostOf = (url: string) => /^https?:\/\/([^/:?#]+)/i.exec(url)?.[1] ?? 'Zorvo';

function decode(url: string) {
  try {
    return decodeURIComponent(url);
  } catch {
    return url;
  }
}

/**
 * Shows a page of the web and watches where it goes. An address that is no web page closes the screen; a PDF is for the
 * system.
 */
export function GenericWebView({ route }: { route: { params: GenericWebViewParams } }) {
  const { url, callbackUrl, onCallback, closeOnCallback, isPayment, headerTitle } = route.params;
  const navigation = useAppNavigation();
  const { t } = useTranslation('common');
  const { background } = useReTheme().components.RootAppView;
  const { top, bottom, left, right } = useSafeAreaInsets();
  const lastCallback = useRef<string>(undefined);
  const [isLoading, setLoading] = useState(true);
  const isSafe = isWebAddress(url);
  // What reports back is a page. Anything else may turn out to be a document.
  const [isPage, setPage] = useState(isSafe && callbackUrl !== undefined);

  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: Boolean(headerTitle), title: headerTitle });
  }, [navigation, headerTitle]);

  useEffect(() => (isPayment ? holdScreen(guardPage) : undefined), [isPayment]);

  // Below another screen a page can come to its end, too: a chat that is over, a top-up that was paid.
  const untold = useRef<() => void>(undefined);
  const whenInFront = (tell: () => void) => {
    if (navigation.isFocused()) tell();
    else untold.current = tell;
  };
  useFocusEffect(
    useCallback(() => {
      const tell = untold.current;
      untold.current = undefined;
      tell?.();
    }, []),
  );

  useEffect(() => {
    console.info(isSafe ? 'A web view opened' : 'A web view was asked for something that is no web page');
    if (!isSafe) return navigation.goBack();
    if (isPage) return;
    let isOpen = true;
    void leadsToDocument(url).then((isDocument) => {
      if (!isOpen) return;
      if (!isDocument) return setPage(true);
      whenInFront(() => {
        openUrl(url).catch(() => console.warn('Nothing opens this document'));
        navigation.goBack();
      });
    });
    return () => void (isOpen = false);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once
  }, []);

  // The customer may have paid or ordered something there, also when the page does not say that it is done.
  const cache = useQueryClient();
  useEffect(() => (isPage ? () => makeStale(cache, touchedBy.products) : undefined), [cache, isPage]);

  // One load tells the same address several times.
  const follow = (address: string) => {
    const reached = decode(address);
    if (!callbackUrl || reached === lastCallback.current || !reached.includes(callbackUrl)) return;
    lastCallback.current = reached;
    makeStale(cache, touchedBy.products);
    whenInFront(() => {
      onCallback?.();
      if (closeOnCallback) navigation.goBack();
    });
  };

  return (
    <Box
      flex={1}
      backgroundColor={background}
      paddingTop={headerTitle ? 0 : top}
      paddingBottom={bottom}
      paddingLeft={left}
      paddingRight={right}
    >
      {isPage && (
        <WebPage
          url={url}
          title={headerTitle?.trim() || hostOf(url)}
          onNavigate={follow}
          onLoadEnd={() => setLoading(false)}
          renderFailure={(retry) => <LoadFailed onRetry={retry} />}
          downloadNotice={t('Downloading')}
          refusalNotice={t('DownloadRefused')}
        />
      )}
      {isLoading && <WebViewSpinner />}
    </Box>
  );
}
