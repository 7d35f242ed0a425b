/*
 * Sends the home screen's reports from three separate effects: one on each focus, one when a
 * tapped message is waiting and the customer is logged in, and one when the push permission is
 * first read or changes. On opening, the reports go out in the order in which the effects are
 * declared.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { publishNotificationClickEvent, useEventPublisher } from '@/core/events';
import {
  clearPendingNotificationClickEvent,
  isPermissionEnabled,
  selectLoggedIn,
  selectPendingNotificationClickEvent,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useStableFunction } from '@/ui-kit';

import { useDashboardNavigation } from '../useDashboardNavigation';

/** Tells the operator of each visit, of the permission for push messages, and of the message that led here. */
export function useDashboardReports() {
  const dispatch = useAppDispatch();
  const publisher = useEventPublisher();
  const { publishNotificationEvent } = useDashboardNavigation();
  const loggedIn = useAppSelector(selectLoggedIn);
  const permissionEnabled = useAppSelector(isPermissionEnabled);
  const click = useAppSelector(selectPendingNotificationClickEvent);

  // useFocusEffect runs again when its callback changes, so a new function on each render would
  // report one visit several times.
  const reportVisit = useStableFunction(() => publisher.publishEventBasic('dashboard_services_view'));
  const reportPermission = useEffectEvent(publishNotificationEvent);
  const reportClick = useEffectEvent(() => {
    if (!click) return;
    const { clickSource, notificationTitle, deeplinkOrUrl, contextMsisdn } = click;
    publishNotificationClickEvent(publisher, clickSource, notificationTitle, deeplinkOrUrl, contextMsisdn);
    // Clearing the click runs the effect again with nothing to report, which keeps it to one
    // report per message.
    dispatch(clearPendingNotificationClickEvent());
  });

  useFocusEffect(reportVisit);
  useEffect(() => {
    // A click stored before login waits until loggedIn turns true.
    if (loggedIn && click) reportClick();
  }, [loggedIn, click]);
  useEffect(() => reportPermission(permissionEnabled), [permissionEnabled]);
}
