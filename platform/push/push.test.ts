/*
 * Sends messages through the simulated device and checks who hears them, then that the token is
 * kept and the permission is read anew each time.
 */
import {
  getPermission,
  getPushToken,
  onMessage,
  onMessageOpened,
  setBackgroundMessageHandler,
} from './index.web';

test('a message reaches those who wait for its way of arriving', () => {
  const heard: string[] = [];
  setBackgroundMessageHandler((message) =>
    Promise.resolve(void heard.push(`background ${message.messageId}`)),
  );
  const stop = onMessage((message) => heard.push(`open ${message.messageId}`));
  onMessageOpened((message) => heard.push(`tapped ${message.messageId}`));

  const { receivePush } = globalThis.simulatedDevice!;
  // Without a second argument a message arrives in the foreground.
  receivePush!({ messageId: '1' });
  receivePush!({ messageId: '2' }, 'background');
  receivePush!({ messageId: '3' }, 'tapped');
  stop();
  // The foreground listener has left; the other two are still there and must not hear this one.
  receivePush!({ messageId: '4' });
  expect(heard).toEqual(['open 1', 'background 2', 'tapped 3']);
});

test('the token stays the same, the permission follows the device', async () => {
  // The second call finds what the first one left in storage.
  expect(await getPushToken()).toBe(await getPushToken());
  expect(await getPermission()).toBe('denied');
  globalThis.simulatedDevice!.pushPermission = 'granted';
  expect(await getPermission()).toBe('granted');
});
