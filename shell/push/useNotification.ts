import { useMemo } from 'react';

import { useAccounts } from '@/core/accounts';
import { isPermissionEnabled, notificationInbox, useAppSelector, userAppId } from '@/core/store';

import { addBackgroundNotification } from './backgroundInbox';
import { checkPermissions } from './checkPermissions';
import { useEnableNotificationQuery } from './useEnableNotificationQuery';
import { useFirebaseDeviceId } from './useFirebaseDeviceId';
import { useNotificationPrompt } from './useNotificationPrompt';
import { groupByDay, isVisibleTo } from './visibleInbox';

/** The customer's push messages, and all that decides whether they come. */
export function useNotification() {
  const inbox = useAppSelector(notificationInbox);
  const userId = useAppSelector(userAppId);
  const permissionEnabled = useAppSelector(isPermissionEnabled);
  const { authorizedBillAccountCodes } = useAccounts();
  const { checkFirebaseId } = useFirebaseDeviceId();

  const visible = useMemo(
    () => inbox.filter(isVisibleTo(userId, authorizedBillAccountCodes)),
    [inbox, userId, authorizedBillAccountCodes],
  );

  return {
    ...useNotificationPrompt(),
    notificationsByDate: useMemo(() => groupByDay(visible), [visible]),
    IsNewUserNotification: permissionEnabled && visible.some(({ isNew }) => isNew),
    enableNotificationQuery: useEnableNotificationQuery(),
    checkPermissions,
    checkFirebaseId,
    addBackgroundNotification,
  };
}
