import * as firebase from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import type { MessageListener, PushPermission, RemoteMessage } from './types';

export type { MessageListener, PushPermission, RemoteMessage } from './types';

const messaging = () => firebase.getMessaging();

function read(message: firebase.RemoteMessage): RemoteMessage {
  const { messageId, messageType, sentTime, data, notification } = message;
  return {
    messageId,
    messageType,
    sentTime,
    data:
      data &&
      (Object.fromEntries(Object.entries(data).filter(([, value]) => typeof value === 'string')) as Record<
        string,
        string
      >),
    notification: notification && {
      title: notification.title,
      body: notification.body,
      icon: notification.icon ?? notification.android?.smallIcon,
      image: notification.image ?? notification.android?.imageUrl,
    },
  };
}

/** The library tells of a tap, and keeps the message for the next window besides. */
let lastFollowed: string | undefined;

function takeOnce(message: firebase.RemoteMessage | null): RemoteMessage | null {
  if (!message || (message.messageId && message.messageId === lastFollowed)) return null;
  lastFollowed = message.messageId;
  return read(message);
}

export const registerForMessages = (): Promise<void> => firebase.registerDeviceForRemoteMessages(messaging());

export const getPushToken = (): Promise<string> => firebase.getToken(messaging());

export const onTokenRefresh = (listener: (token: string) => void): (() => void) =>
  firebase.onTokenRefresh(messaging(), listener);

/** Messages that arrive while the app is open. */
export const onMessage = (listener: MessageListener): (() => void) =>
  firebase.onMessage(messaging(), (message) => listener(read(message)));

/** Messages whose notification was tapped while the app was in the background. */
export const onMessageOpened = (listener: MessageListener): (() => void) =>
  firebase.onNotificationOpenedApp(messaging(), (message) => {
    const opened = takeOnce(message);
    if (opened) listener(opened);
  });

/** The message whose notification opened the app's window. */
export async function getInitialMessage(): Promise<RemoteMessage | null> {
  const ask = async () => takeOnce(await firebase.getInitialNotification(messaging()));
  // Behind a kept message, which was followed long ago, comes the window's own.
  return (await ask()) ?? ask();
}

/** Also runs while no screen exists: register it when the app's root module loads. */
export const setBackgroundMessageHandler = (handler: (message: RemoteMessage) => Promise<void>): void =>
  firebase.setBackgroundMessageHandler(messaging(), (message) => handler(read(message)));

const { AUTHORIZED, PROVISIONAL } = firebase.AuthorizationStatus;

export async function getPermission(): Promise<PushPermission> {
  const status = await firebase.hasPermission(messaging());
  return status === AUTHORIZED || status === PROVISIONAL ? 'granted' : 'denied';
}

export async function requestPermission(): Promise<PushPermission> {
  // Before Android 13 the system has nothing to ask: the customer can only change its settings.
  if (Number(Platform.Version) < 33)
    return (await getPermission()) === 'granted' ? 'granted' : 'never_ask_again';
  return PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS!);
}
