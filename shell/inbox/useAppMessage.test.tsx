/*
 * Sends simulated push messages to a component that uses both the filing hook and the handler
 * hook, then looks at the store, the opened addresses and the log. Each test starts signed out
 * with a fresh receiver. Taps are followed only after a delay, so the fake clock must move on
 * before their effects can be seen.
 */
import { act } from '@testing-library/react-native';

import { logout, selectDestinationScreenDeeplink, store } from '@/core/store';
import type { RemoteMessage } from '@/platform/push';
import { device } from '@/platform/simulatedDevice';
import { renderScreen } from '@/test/renderScreen';

import { useAppMessage } from './useAppMessage';
import { useMessageHandler } from './useMessageHandler';

const log = (['info', 'warn', 'error'] as const).map((level) =>
  jest.spyOn(console, level).mockImplementation(),
);
const handled = jest.fn();

function Receiver() {
  useAppMessage();
  useMessageHandler(({ messageId }) => handled(messageId));
  return null;
}

const receive = (message: object, arrival?: 'tapped') =>
  act(() => globalThis.simulatedDevice!.receivePush!(message as RemoteMessage, arrival));
const notifications = () => store.getState().notifications;

beforeEach(() => {
  jest.useFakeTimers();
  // Signed out, a tap's report is stored as pending instead of being published.
  store.dispatch(logout());
  renderScreen(<Receiver />);
});
afterEach(() => jest.useRealTimers());

test('a message that comes twice is filed and handled once; data alone is only handled', () => {
  const bill = { messageId: 'bill', notification: { title: 'Nowa faktura' } };
  // The last one has a notification but no id: it is filed under a random id, without a title, and
  // is not handled.
  [bill, bill, { messageId: 'data', data: { operation: 'payment' } }, { notification: {} }].forEach(
    (message) => receive(message),
  );
  expect(handled.mock.calls).toEqual([['bill'], ['data']]);
  expect(notifications().inbox.map(({ payload }) => payload.title)).toEqual([undefined, 'Nowa faktura']);
});

test('a tapped message leaves its link and its report for after the sign-in', () => {
  const link = 'app://top_up?msisdn=600100200';
  receive({ messageId: 'tapped', data: { deeplink: link }, notification: {} }, 'tapped');
  // Exactly the time that a tapped message waits before it is followed.
  act(() => jest.advanceTimersByTime(2_000));
  expect(selectDestinationScreenDeeplink(store.getState())).toBe(link);
  expect(notifications()).toMatchObject({
    appOpeningNotification: { messageId: 'tapped' },
    pendingNotificationClickEvent: { notificationTitle: 'Unknown Title', deeplinkOrUrl: link },
  });

  // A web address is opened on the device even before the sign-in, unlike a link into the app.
  receive({ data: { url: 'https://zorvo.example/oferta' }, notification: {} }, 'tapped');
  act(() => jest.advanceTimersByTime(2_000));
  expect(device.opened).toEqual(['https://zorvo.example/oferta']);
  expect(JSON.stringify(log.flatMap(({ mock }) => mock.calls))).not.toMatch(/600100200|oferta/);
});

// The link is not opened, yet the report carries it as it was given.
test('a link that this version does not know is reported, too', () => {
  receive({ data: { deeplink: 'app://nowosci' }, notification: { title: 'Nowość' } }, 'tapped');
  act(() => jest.advanceTimersByTime(2_000));
  expect(notifications().pendingNotificationClickEvent).toMatchObject({ deeplinkOrUrl: 'app://nowosci' });
});

// Fields of the wrong type are dropped one by one, while the long message, some 700,000 characters
// against a limit of 10,000, is refused whole.
test.each([
  ['wrong types', { data: { deeplink: { a: 1 }, url: 7 }, notification: { title: ['SECRET'], body: 5 } }],
  ['an unknown name', { data: { deeplink: 'app://SECRET' }, notification: {} }],
  ['another kind of address', { data: { url: 'javascript:SECRET' }, notification: {} }],
  ['a megabyte of text', { data: { deeplink: `app://home?${'SECRET&'.repeat(1e5)}` }, notification: {} }],
  ['no message', 'SECRET'],
  ['nothing', null],
])('%s: opens nothing and reaches no log', (_case, message) => {
  // A copy, since the list may already hold what an earlier test opened.
  const opened = [...device.opened];
  receive(message as object, 'tapped');
  receive(message as object);
  act(() => jest.advanceTimersByTime(2_000));
  expect(selectDestinationScreenDeeplink(store.getState())).toBeFalsy();
  expect(device.opened).toEqual(opened);
  expect(JSON.stringify(log.flatMap(({ mock }) => mock.calls))).not.toContain('SECRET');
});
