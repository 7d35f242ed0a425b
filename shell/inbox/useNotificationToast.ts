import { useEffect, useEffectEvent } from 'react';
import Toast from 'react-native-toast-message';

import { publishNotificationClickEvent, useEventPublisher } from '@/core/events';
import { APP_NAME } from '@/core/settings';
import { formatTwelveHours } from '@/core/format';
import {
  isPermissionEnabled,
  selectLoggedIn,
  setNotificationAsSeen,
  setPendingNotification,
  store,
  useAppDispatch,
} from '@/core/store';
import type { RemoteMessage } from '@/platform/push';
import type { NotificationToastProps } from '@/ui-kit';

import { onMessage } from './pushMessages';
import { transformRemoteMessage } from './transformRemoteMessage';
import { useTappedMessage } from '../links/useTappedMessage';

const TOAST_TIME = 2_500;

/** The screens that show toasts, in the order in which they opened. Only the uppermost does: one message, one toast. */
const screens: symbol[] = [];

/** The phone is silent about messages that arrive while the app is open: here they show for a moment. */
export function useNotificationToast({ isListShown = false } = {}) {
  const dispatch = useAppDispatch();
  const publisher = useEventPublisher();
  const openMessage = useTappedMessage();

  const follow = (message: RemoteMessage) => {
    // It would lie over what it opens, and a second press would open that again.
    Toast.hide();
    const link = message.data?.deeplink;
    const title = message.notification?.title || APP_NAME;
    publishNotificationClickEvent(publisher, 'app-loggedIn', title, link, publisher.contextMsisdn);
    if (link || selectLoggedIn(store.getState())) openMessage(link);
    else dispatch(setPendingNotification(transformRemoteMessage(message)));
    dispatch(setNotificationAsSeen());
  };

  const receive = useEffectEvent((message: RemoteMessage) => {
    const { notification, sentTime } = message;
    if (!notification) return;
    // What appears before the customer's eyes is not new.
    if (isListShown) return void dispatch(setNotificationAsSeen());
    if (!isPermissionEnabled(store.getState())) return;
    const props: NotificationToastProps = {
      title: notification.title || APP_NAME,
      time: formatTwelveHours(sentTime ?? Date.now()),
      body: notification.body ?? '',
      onPress: () => follow(message),
    };
    Toast.show({ type: 'NotificationToast', position: 'top', visibilityTime: TOAST_TIME, props });
  });

  useEffect(() => {
    const screen = Symbol();
    screens.push(screen);
    const stop = onMessage((message) => {
      if (screens.at(-1) === screen) receive(message);
    });
    return () => {
      stop();
      screens.splice(screens.indexOf(screen), 1);
    };
  }, []);
}
