import * as push from '@/platform/push';
import type { MessageListener, RemoteMessage } from '@/platform/push';

/** The push service carries 4 KB at most: what is much longer was not sent by it. */
const LONGEST_MESSAGE = 10_000;

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

const textsOf = (fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).filter((field): field is [string, string] => typeof field[1] === 'string'),
  );

/** A message with each field checked; undefined for anything else. */
export function readMessage(message: unknown): RemoteMessage | undefined {
  if (!isRecord(message) || JSON.stringify(message).length > LONGEST_MESSAGE) return undefined;
  const { messageId, messageType, sentTime, data, notification } = message;
  return {
    messageId: text(messageId),
    messageType: text(messageType),
    sentTime: Number.isFinite(sentTime) ? (sentTime as number) : undefined,
    data: isRecord(data) ? textsOf(data) : undefined,
    notification: isRecord(notification) ? textsOf(notification) : undefined,
  };
}

const checked =
  (listener: MessageListener): MessageListener =>
  (message) => {
    const read = readMessage(message);
    if (read) listener(read);
  };

/** Messages that arrive while the app is open. */
export const onMessage = (listener: MessageListener) => push.onMessage(checked(listener));

/** Messages whose notification was tapped while the app was in the background. */
export const onMessageOpened = (listener: MessageListener) => push.onMessageOpened(checked(listener));

/** The message whose notification started the app. */
export const getInitialMessage = async () => readMessage(await push.getInitialMessage());
