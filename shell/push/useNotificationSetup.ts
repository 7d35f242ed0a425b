/*
 * Stores the feature flag and starts the checks of permission, device id and background messages,
 * on mount and again when the permission or the flag changes.
 */
import { useEffect, useEffectEvent } from 'react';

import { useFeatureFlag } from '@/core/flags';
import {
  isPermissionEnabled,
  setShowFibonacciNotifications,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';

import { useNotification } from './useNotification';

/** Keeps permission, token and inbox of this device current while its caller is shown. */
export function useNotificationSetup() {
  const dispatch = useAppDispatch();
  const permissionEnabled = useAppSelector(isPermissionEnabled);
  const { showFibonacciNotifications } = useFeatureFlag();
  const { IsNewUserNotification, ...notification } = useNotification();

  // `useNotification` returns a new object on each render. As an effect event this reads the
  // latest one without being a dependency; otherwise the effect would run after every render.
  const refresh = useEffectEvent(() => {
    void notification.checkPermissions();
    void notification.checkFirebaseId();
    notification
      .addBackgroundNotification()
      .catch((error: unknown) => console.error('Messages from the background could not be moved', error));
  });

  useEffect(() => {
    // While the flag has no value, the store keeps the one it has.
    if (showFibonacciNotifications !== undefined) {
      dispatch(setShowFibonacciNotifications(showFibonacciNotifications));
    }
    refresh();
  }, [dispatch, permissionEnabled, showFibonacciNotifications]);

  return { IsNewUserNotification };
}
