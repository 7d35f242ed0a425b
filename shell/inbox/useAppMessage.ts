/*
 * Takes push messages from three sources: those arriving while the app is open, taps that bring it
 * back, and the one that started it. The first are only filed; a tapped one is also filed,
 * reported and, if its link is known, opened. The listeners are set once, and effect events let
 * them use the latest publisher and opener.
 */
import { useEffect, useEffectEvent } from 'react';

import { publishNotificationClickEvent, useEventPublisher } from '@/core/events';
import {
  addNotification,
  selectLoggedIn,
  selectMainFlowNavigator,
  setAppOpeningNotification,
  setPendingNotificationClickEvent,
  store,
  useAppDispatch,
} from '@/core/store';
import type { RemoteMessage } from '@/platform/push';

import { leadsSomewhere } from '../links/appLink';
import { getInitialMessage, onMessage, onMessageOpened } from './pushMessages';
import { transformRemoteMessage } from './transformRemoteMessage';
import { useOpeningMessage } from '../links/useOpeningMessage';
import { useTappedMessage } from '../links/useTappedMessage';

/** A tap brings the app back first; what it leads to comes when the app is there. */
const RETURN_TIME = 2_000;

const CLICK_SOURCE = 'app-loggedOut' as const;

/** Files push messages in the inbox and follows those that were tapped. Once, for the life of the app. */
export function useAppMessage() {
  const dispatch = useAppDispatch();
  const publisher = useEventPublisher();
  const openMessage = useTappedMessage();
  useOpeningMessage(openMessage);

  const receive = useEffectEvent((message: RemoteMessage) => {
    if (!message.notification)
      return console.info('Notification has been removed from the notification bar.');
    console.info('A new message has arrived');
    dispatch(addNotification(transformRemoteMessage(message)));
  });

  const followTap = useEffectEvent((message: RemoteMessage) => {
    // The system shows only messages with a notification, so only these can be tapped.
    if (!message.notification) return;
    // Made once, since a message without an id gets a random one: inbox and opening message must
    // share it.
    const record = transformRemoteMessage(message);
    dispatch(addNotification(record));

    const given = message.data?.deeplink || message.data?.url;
    // `given` stays as it came for the report; `link` is set only if the app can follow it.
    const link = given && leadsSomewhere(given) ? given : undefined;
    // A usable link waits while there is no main flow navigator. A message without any link always
    // waits, and one whose link is unknown never does.
    const waits = link ? !selectMainFlowNavigator(store.getState()) : !given;
    if (waits) dispatch(setAppOpeningNotification(record));
    const title = message.notification?.title ?? 'Unknown Title';
    const contextMsisdn = publisher.contextMsisdn;
    if (selectLoggedIn(store.getState())) {
      publishNotificationClickEvent(publisher, CLICK_SOURCE, title, given, contextMsisdn);
    } else {
      const click = {
        clickSource: CLICK_SOURCE,
        notificationTitle: title,
        deeplinkOrUrl: given,
        contextMsisdn,
      };
      dispatch(setPendingNotificationClickEvent(click));
    }
    if (link) openMessage(link);
  });

  useEffect(() => {
    // Kept so that unmounting also cancels taps whose delay is still running.
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const stopListening = [
      onMessage((message) => receive(message)),
      onMessageOpened((message) => timers.add(setTimeout(() => followTap(message), RETURN_TIME))),
    ];
    // The app has just been started by this tap, so it is followed without the delay.
    getInitialMessage().then(
      (message) => (message ? followTap(message) : console.info('FCM message listener is initialized')),
      (error: unknown) => console.warn('Exception FCM: ', error instanceof Error ? error.name : ''),
    );
    return () => {
      stopListening.forEach((stop) => stop());
      timers.forEach(clearTimeout);
    };
  }, []);
}
