import { openUrl } from '@/platform/appLinks';
import { isWebAddress } from '@/platform/webPage/pageUrl';

import { useAppNavigation } from '../navigation/routes';

export interface OpenableLink {
  url?: string;
  /** "NativeApp" opens the link outside the app, everything else inside. */
  displayMode?: string;
}

/** Opens a document's link where the operator wants it opened. */
export function useOpenUrl() {
  const navigation = useAppNavigation();

  const onOpenDocumentPress = ({ url, displayMode }: OpenableLink) => {
    if (!url) return;
    if (displayMode === 'NativeApp') openUrl(url).catch(() => undefined);
    else if (isWebAddress(url)) navigation.navigate('GenericWebView', { url });
  };
  return { onOpenDocumentPress };
}
