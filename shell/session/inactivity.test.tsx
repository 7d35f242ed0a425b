import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { logIn, logout, selectLoggedIn, setPermission, store } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { useSessionInactivityTimeout } from './useSessionInactivityTimeout';
import { watchInactivity } from './watchInactivity';

jest.spyOn(console, 'info').mockImplementation();

const MINUTE = 60_000;
const isSignedIn = () => selectLoggedIn(store.getState());
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('only the time since the last touch counts', () => {
  const report = jest.fn();
  const { act: touch, stop } = watchInactivity(15 * MINUTE, report);
  jest.advanceTimersByTime(10 * MINUTE);
  touch();
  jest.advanceTimersByTime(15 * MINUTE - 1);
  expect(report).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  touch();
  touch();
  jest.advanceTimersByTime(15 * MINUTE);
  expect(report.mock.calls).toEqual([[false], [true], [false]]);
  touch();
  stop();
  jest.advanceTimersByTime(60 * MINUTE);
  expect(report).toHaveBeenCalledTimes(4);
});

function start() {
  let hook!: ReturnType<typeof useSessionInactivityTimeout>;
  let changeAppState!: (state: AppStateStatus) => void;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    changeAppState = listener;
    return { remove: () => undefined } as ReturnType<typeof AppState.addEventListener>;
  });
  const Watched = () => {
    hook = useSessionInactivityTimeout();
    return <SystemAlertHost />;
  };
  const view = renderScreen(<Watched />, { actions: [logIn(), setPermission(true)] });
  return { ...view, hook, changeAppState: (state: AppStateStatus) => act(() => changeAppState(state)) };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('who answers the warning stays; who answers too late is told so', async () => {
  const { hook } = start();
  act(() => hook.onUserActivityChanged(false));
  act(() => hook.onUserActivityChanged(false));
  await wait(19_000);
  press('Przedłuż sesję');
  await wait(MINUTE);
  expect(isSignedIn()).toBe(true);
  expect(screen.queryByText('Brak aktywności')).toBeNull();

  act(() => hook.onUserActivityChanged(false));
  await wait(20_000);
  expect(isSignedIn()).toBe(false);
  press('Przedłuż sesję');
  expect(screen.getByText('Sesja wygasła')).toBeOnTheScreen();
  press('OK');
});

test('the warning ends with the session', async () => {
  const { hook, unmount } = start();
  act(() => hook.onUserActivityChanged(false));
  act(() => void store.dispatch(logout()));
  unmount();
  act(() => void store.dispatch(logIn()));
  await wait(MINUTE);
  expect(isSignedIn()).toBe(true);
});

test.each([
  [15 * MINUTE, true],
  [15 * MINUTE + 1, false],
])('after %d ms in the background the session is open: %s', async (time, isOpen) => {
  const { changeAppState, getState } = start();
  changeAppState('background');
  jest.setSystemTime(Date.now() + time);
  changeAppState('active');
  await wait(0);
  expect(isSignedIn()).toBe(isOpen);
  // Back in time, the app takes over what changed in the system meanwhile.
  expect(getState().notifications.permissionEnabled).toBe(!isOpen);
  expect(getState().appInfo.appBackgroundTimestamp === undefined).toBe(isOpen);
});
