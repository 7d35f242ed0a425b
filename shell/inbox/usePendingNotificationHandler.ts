/*
 * Watches the session and the kept message, and follows the message once both are there, whichever
 * comes last. The effect event reads the current publisher and navigation, so a change of those
 * does not run the effect again.
 */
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

import { useTappedMessage } from '../links/useTappedMessage';

/** A toast that was tapped when nobody was signed in any more is followed after the next sign-in, once. */
export function usePendingNotificationHandler() {
  const dispatch = useAppDispatch();
  const publisher = useEventPublisher();
  const openMessage = useTappedMessage();
  const loggedIn = useAppSelector(selectLoggedIn);
  const pending = useAppSelector(selectPendingNotification);

  const follow = useEffectEvent(({ data, payload }: InboxNotification) => {
    const title = payload.title || APP_NAME;
    publishNotificationClickEvent(publisher, 'app-loggedOut', title, data?.deeplink, publisher.contextMsisdn);
    // Cleared before opening, so that a later run of the effect finds nothing to follow twice.
    dispatch(clearPendingNotification());
    openMessage(data?.deeplink);
  });
  useEffect(() => {
    if (loggedIn && pending) follow(pending);
  }, [loggedIn, pending]);
}
