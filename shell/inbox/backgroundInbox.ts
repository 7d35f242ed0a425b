import { addNotification, isInboxNotification, type InboxNotification, store } from '@/core/store';
import type { RemoteMessage } from '@/platform/push';
import { storage } from '@/platform/storage';

import { readMessage } from './pushMessages';
import { transformRemoteMessage } from './transformRemoteMessage';

/**
 * Messages that came while the app was not open, oldest first. They are for the customer who was signed in last, and are
 * filed before another one's session opens.
 */
export const NOTIFICATION_STORAGE_BACKGROUND = 'NOTIFICATION_STORAGE_BACKGROUND';

let last: Promise<unknown> = Promise.resolve();

/** Both sides read the entry and write it back: a message that came in between would be lost. */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const done = last.then(work);
  last = done.catch(() => undefined);
  return done;
}

// The message of a parse error quotes what could not be parsed.
const nameOf = (error: unknown) => (error instanceof Error ? error.name : 'unknown');

const append = async (record: InboxNotification) => {
  const text = await storage.getItem(NOTIFICATION_STORAGE_BACKGROUND);
  const list: unknown = !text || text === '{}' ? [] : JSON.parse(text);
  if (!Array.isArray(list)) throw new TypeError('Not a list');
  await storage.setItem(NOTIFICATION_STORAGE_BACKGROUND, JSON.stringify(list.concat(record)));
};

/** Runs without any screen, too. */
export async function handleBackgroundMessage(received: RemoteMessage) {
  console.info('Message handled in the background!');
  const message = readMessage(received);
  if (!message?.notification) {
    console.info(
      'Message was removed from the notification bar, so we will not store it in the background inbox.',
    );
    return;
  }
  try {
    await inTurn(() => append(transformRemoteMessage(message)));
    console.info('Added notification to the store.');
  } catch (error) {
    console.error('An error occurred while adding the notification:', nameOf(error));
  }
}

function readRecords(text: string): InboxNotification[] {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? list.filter(isInboxNotification) : [];
  } catch {
    return [];
  }
}

/** Moves what came in the background into the inbox. */
export async function addBackgroundNotification() {
  console.info('Adding notification from background. ');
  const records = await inTurn(async () => {
    const text = await storage.getItem(NOTIFICATION_STORAGE_BACKGROUND);
    if (!text || text === '[]') return [];
    await storage.setItem(NOTIFICATION_STORAGE_BACKGROUND, '[]');
    return readRecords(text);
  });
  records.forEach((record) => store.dispatch(addNotification(record)));
  console.info('Notifications from background are in the inbox.');
}
