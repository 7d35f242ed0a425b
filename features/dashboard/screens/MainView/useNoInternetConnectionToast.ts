/*
 * Ties a toast to the network state: it appears when the connection is lost, and the cleanup of
 * the effect hides it on recovery or unmounting.
 */
import { useEffect } from 'react';
import Toast from 'react-native-toast-message';

import { useTranslation } from '@/core/i18n';
import { useNetworkState } from '@/platform/network';
import type { NoInternetToastProps } from '@/ui-kit';

/** Says that the internet cannot be reached, for as long as that is so. */
export function useNoInternetConnectionToast(onRetry?: () => unknown) {
  const { t } = useTranslation('NoInternetConnectionView');
  // Compared with false on purpose: while the state is still unknown, no toast appears.
  const isOffline = useNetworkState().isInternetReachable === false;

  // `onRetry` should keep its identity between drawings, because a new function hides the toast
  // and shows it again.
  useEffect(() => {
    if (!isOffline) return;
    const props: NoInternetToastProps = {
      label: t('Title'),
      icon: true,
      buttonLabel: onRetry && t('Button'),
      onPress: () => void onRetry?.(),
    };
    Toast.show({ type: 'NoInternetToast', position: 'bottom', autoHide: false, props });
    return () => Toast.hide();
  }, [isOffline, onRetry, t]);
}
