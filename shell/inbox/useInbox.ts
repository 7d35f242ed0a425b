/*
 * Narrows the stored messages to those for the current user and their billing accounts, and groups
 * them by day.
 */
import { useMemo } from 'react';

import { useAccounts } from '@/core/accounts';
import { isPermissionEnabled, notificationInbox, useAppSelector, userAppId } from '@/core/store';

import { groupByDay, isVisibleTo } from './visibleInbox';

/** The push messages on this device that are for this customer. */
export function useInbox() {
  const inbox = useAppSelector(notificationInbox);
  const userId = useAppSelector(userAppId);
  const permissionEnabled = useAppSelector(isPermissionEnabled);
  const { authorizedBillAccountCodes } = useAccounts();

  const visible = useMemo(
    () => inbox.filter(isVisibleTo(userId, authorizedBillAccountCodes)),
    [inbox, userId, authorizedBillAccountCodes],
  );
  // The sign for new messages stays off without the permission, even if unread ones are listed.
  return {
    notificationsByDate: useMemo(() => groupByDay(visible), [visible]),
    IsNewUserNotification: permissionEnabled && visible.some(({ isNew }) => isNew),
  };
}
