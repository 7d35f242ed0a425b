/*
 * Follows messages from the background handler through the stored entry into the inbox of the
 * store. The tests share that entry and the inbox, so each one sets the entry itself or builds on
 * what the last one left. Console output is caught to prove that no message text gets into it.
 */
import { store } from '@/core/store';
import { storage } from '@/platform/storage';

import {
  addBackgroundNotification,
  handleBackgroundMessage,
  NOTIFICATION_STORAGE_BACKGROUND as ENTRY,
} from './backgroundInbox';

const log = (['info', 'warn', 'error'] as const).map((level) =>
  jest.spyOn(console, level).mockImplementation(),
);
const logged = () => JSON.stringify(log.flatMap(({ mock }) => mock.calls));

const message = (messageId: string) => ({ messageId, notification: { title: `Tytuł ${messageId}` } });
const inbox = () => store.getState().notifications.inbox.map(({ messageId }) => messageId);
const stored = async () => JSON.parse((await storage.getItem(ENTRY)) ?? 'null');

test('messages wait for the app, and then stand in the inbox, the newest first', async () => {
  await storage.setItem(ENTRY, '{}');
  // Handled at once, each would read the same old list and the last write would win, were they not
  // queued.
  await Promise.all(['1', '2', '3'].map((id) => handleBackgroundMessage(message(id))));
  await handleBackgroundMessage({ messageId: 'data alone', data: { operation: 'payment' } });
  expect(await stored()).toHaveLength(3);

  // One more arrives while the others are being moved.
  await Promise.all([addBackgroundNotification(), handleBackgroundMessage(message('4'))]);
  // The move had its turn first, so '4' was appended to the emptied entry and waits for the next
  // move.
  expect(inbox()).toEqual(['3', '2', '1']);
  await addBackgroundNotification();
  expect(inbox()).toEqual(['4', '3', '2', '1']);
  expect(await stored()).toEqual([]);
  expect(logged()).not.toContain('Tytuł');
});

test('a damaged store takes no message and shows nothing of itself in the log', async () => {
  await storage.setItem(ENTRY, 'PESEL 1234');
  await handleBackgroundMessage(message('5'));
  expect(await storage.getItem(ENTRY)).toBe('PESEL 1234');
  expect(logged()).toContain('An error occurred while adding the notification');
  expect(logged()).not.toContain('PESEL');

  const before = inbox();
  // The entry is emptied before its text is parsed, so damaged text is given up here and cannot
  // block later messages.
  await addBackgroundNotification();
  await storage.setItem(ENTRY, '[null, 7, {"messageId":1}]');
  await addBackgroundNotification();
  expect(inbox()).toEqual(before);
  expect(await stored()).toEqual([]);
});

test.each([
  ['a megabyte of text', { notification: { title: 'a'.repeat(1e6) } }],
  ['no message', 'text'],
  ['nothing', null],
])('%s is not kept', async (_case, received) => {
  await handleBackgroundMessage(received as object);
  // A refused message leaves the entry as the last move left it: an empty list.
  expect(await stored()).toEqual([]);
});
