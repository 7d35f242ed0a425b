/*
 * Copies the feature flag into the store and then refreshes push, at mount and again when the flag
 * or the permission changes.
 */
import { useEffect } from 'react';

import { useFeatureFlag } from '@/core/flags';
import {
  isPermissionEnabled,
  setShowFibonacciNotifications,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';

import { refreshPush } from './refreshPush';
import { useNotification } from './useNotification';

/** Keeps permission, token and inbox of this device current while its caller is shown. */
export function useNotificationSetup() {
  const dispatch = useAppDispatch();
  const permissionEnabled = useAppSelector(isPermissionEnabled);
  const { showFibonacciNotifications } = useFeatureFlag();
  const { IsNewUserNotification } = useNotification();

  useEffect(() => {
    // Until the flag is known, the store keeps the value it has.
    if (showFibonacciNotifications !== undefined) {
      dispatch(setShowFibonacciNotifications(showFibonacciNotifications));
    }
    // The permission is not read here, but its change has to bring this call again.
    refreshPush();
  }, [dispatch, permissionEnabled, showFibonacciNotifications]);

  return { IsNewUserNotification };
}
