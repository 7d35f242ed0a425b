import { useEffect, useEffectEvent } from 'react';

import { publishNotificationClickEvent, useEventPublisher } from '@/core/events';
import { APP_NAME } from '@/core/settings';
import {
  clearPendingNotification,
  selectLoggedIn,
  selectPendingNotification,
  useAppDispatch,
  useAppSelector,
  type InboxNotification,
} from '@/core/store';

import { useAppNavigation } from '../navigation/routes';
import { useNotificationNavigation } from '../links/useNotificationNavigation';

/** A toast that was tapped when nobody was signed in any more is followed after the next sign-in, once. */
export function usePendingNotificationHandler() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const publisher = useEventPublisher();
  const { handleDeeplink } = useNotificationNavigation();
  const loggedIn = useAppSelector(selectLoggedIn);
  const pending = useAppSelector(selectPendingNotification);

  const follow = useEffectEvent(({ data, payload }: InboxNotification) => {
    const title = payload.title || APP_NAME;
    publishNotificationClickEvent(publisher, 'app-loggedOut', title, data?.deeplink, publisher.contextMsisdn);
    dispatch(clearPendingNotification());
    if (data?.deeplink) handleDeeplink(data.deeplink);
    else navigation.navigate('CustomerServiceInboxView', { initialTab: 'messages' });
  });
  useEffect(() => {
    if (loggedIn && pending) follow(pending);
  }, [loggedIn, pending]);
}
