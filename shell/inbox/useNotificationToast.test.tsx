/*
 * Sends simulated push messages to mounted hooks and checks what shows, what a tap opens and what
 * the inbox keeps. A message enters through receivePush, fake timers move the toast along, and the
 * result is read from the screen, the store and the navigation spy. The tests share one store, so
 * open takes the invoice out of the inbox before each start.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';

import { logIn, logout, removeNotification, setMainFLowNavigator, setPermission, store } from '@/core/store';
import type { RemoteMessage } from '@/platform/push';
import { device } from '@/platform/simulatedDevice';
import { openGroup, settle } from '@/test/openGroup';
import { toastConfig } from '@/ui-kit';

import { holdScreen, loadedScreen } from '../navigation';
import { useAppMessage } from './useAppMessage';
import { useNotificationToast } from './useNotificationToast';
import { usePendingNotificationHandler } from './usePendingNotificationHandler';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  act(() => Toast.hide());
  jest.useRealTimers();
});

function Home() {
  useAppMessage();
  useNotificationToast();
  usePendingNotificationHandler();
  return null;
}

/**
 * Mounted after Home, so its hook registers last and is the uppermost: it takes the message and
 * marks it as seen instead of showing it.
 */
function Inbox() {
  useNotificationToast({ isListShown: true });
  return null;
}

function open({ permission = true, withInbox = false } = {}) {
  const Screens = () => (
    <>
      <Home />
      {withInbox && <Inbox />}
      <Toast config={toastConfig} />
    </>
  );
  return openGroup([loadedScreen('MainCommonView', Screens, { titleKey: null })], 'MainCommonView', {
    actions: [removeNotification('invoice'), setPermission(permission)],
    elsewhere: ['CustomerServiceInboxView'],
  });
}

const receive = (message: Partial<RemoteMessage>) =>
  act(async () => {
    globalThis.simulatedDevice!.receivePush!(message as RemoteMessage);
    // Half a second brings the toast in and stays well below its 2,500 ms, so a test can still
    // press it.
    await jest.advanceTimersByTimeAsync(500);
  });
/**
 * A time without a zone is local, so 15:05 is expected as 3:05 PM wherever the test runs.
 */
const invoice = {
  messageId: 'invoice',
  sentTime: new Date('2026-05-04T15:05').getTime(),
  notification: { title: 'Nowa faktura', body: 'Już jest' },
};
/**
 * One flag for each stored message; an empty array means that nothing was stored.
 */
const isNew = () => store.getState().notifications.inbox.map((message) => message.isNew);

test('a message shows for a moment, and a tap follows its link and ends it', async () => {
  await open();
  await receive({ ...invoice, data: { deeplink: 'https://zorvo.example/faktura' } });
  screen.getByText('3:05 PM');
  expect(isNew()).toEqual([true]);
  fireEvent.press(screen.getByText('Nowa faktura'));
  expect(screen.queryByText('Nowa faktura')).toBeNull();
  expect(device.opened.at(-1)).toBe('https://zorvo.example/faktura');
  expect(isNew()).toEqual([false]);
});

// Without permission the invoice is stored and stays new; an open list marks it as seen; a message
// with data alone does not enter the inbox.
test.each([
  ['notifications are not allowed', { permission: false }, invoice, [true]],
  ['the list of messages is open', { withInbox: true }, invoice, [false]],
  ['a message has nothing to read', {}, { messageId: 'data', data: { operation: 'payment' } }, []],
])('nothing shows when %s', async (_case, setting, message, news) => {
  await open(setting);
  await receive(message);
  expect(screen.queryByText(/Nowa faktura|Tarvik/)).toBeNull();
  expect(isNew()).toEqual(news);
});

test.each(['a toast', 'a notification of the system'])(
  'the list of messages waits for a held screen: %s',
  async (where) => {
    const { opened } = await open();
    const release = holdScreen();
    if (where === 'a toast') {
      await receive(invoice);
      fireEvent.press(screen.getByText('Nowa faktura'));
    } else {
      act(() => void store.dispatch(setMainFLowNavigator(true)));
      act(() => globalThis.simulatedDevice!.receivePush!(invoice, 'tapped'));
      await act(() => jest.advanceTimersByTimeAsync(2_000));
    }
    // The tap has been handled by now, but its navigation is kept back until the release, and then
    // happens once.
    expect(opened).not.toHaveBeenCalled();
    act(release);
    await settle();
    expect(opened).toHaveBeenCalledTimes(1);
  },
);

test('a tap after the end of the session waits for the next one', async () => {
  const { opened } = await open();
  // An empty notification is enough for a toast: only its presence is checked, and the app's name
  // becomes the title.
  await receive({ notification: {} });
  act(() => void store.dispatch(logout()));
  // With neither a link nor a session, the tap stores the message as pending instead of opening
  // it.
  fireEvent.press(screen.getByText('Tarvik'));
  expect(store.getState().notifications.pendingNotification).toBeDefined();
  act(() => void store.dispatch(logIn()));
  expect(opened).toHaveBeenCalledWith('CustomerServiceInboxView', { initialTab: 'messages' });
  expect(store.getState().notifications.pendingNotification).toBeUndefined();
});
