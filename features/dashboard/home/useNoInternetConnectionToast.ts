/*
 * Shows a toast while the device is offline, with a retry button if the caller passed a handler.
 */
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { keepToast, toastConfig, useStableFunction } from '@/ui-kit';
import { useNetworkState } from '@/platform/network';

/** Says that the internet cannot be reached, for as long as that is so. */
export function useNoInternetConnectionToast(onRetry?: () => unknown) {
  const { t } = useTranslation('NoInternetConnectionView');
  // Only an explicit false counts as offline; a state not yet known shows nothing.
  const isOffline = useNetworkState().isInternetReachable === false;
  const buttonLabel = onRetry && t('Button');
  const retry = useStableFunction(() => void onRetry?.());

  useEffect(() => {
    if (!isOffline) return;
    const props = { label: t('Title'), icon: true, buttonLabel, onPress: retry };
    // What keepToast returns becomes the effect's cleanup, run once the connection is back.
    return keepToast(toastConfig.NoInternetToast({ props, isVisible: true }));
  }, [isOffline, buttonLabel, retry, t]);
}
