/*
 * Plays out idle time, the warning and stays in the background on a fake clock, then reads the
 * outcome from the store and the alerts on screen. `start` renders the hooks and hands out their
 * callbacks, so a test reports idleness itself, and `changeAppState` takes the part of the system.
 * Advancing the timers moves the clock and fires what is due; `setSystemTime` moves the clock
 * alone. The alert queue and a logout under way live outside the components, so a test has to
 * leave both settled.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import {
  appMovedToBackground,
  logIn,
  LoginType,
  logout,
  selectLoggedIn,
  setPermission,
  store,
  storeToken,
  switchCurrentLoginContext,
} from '@/core/store';
import { showSystemAlert } from '@/platform/alert';
import { firstAlert } from '@/platform/alert/alertQueue';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { SessionGate } from './SessionGate';
import { useLogout } from './useLogout';
import { useSessionInactivityTimeout } from './useSessionInactivityTimeout';
import { watchInactivity } from './watchInactivity';

const MINUTE = 60_000;
const isSignedIn = () => selectLoggedIn(store.getState());
/**
 * Async, so that promises settle along with the timers; `wait(0)` runs only what is already due.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
// Alerts outlive the rendered tree: they are pressed away until none is left, or the next test
// would begin with them.
afterEach(() => {
  jest.useRealTimers();
  for (let alert = firstAlert(); alert; alert = firstAlert()) alert.press({ text: 'OK' });
});

test('only the time since the last touch counts', () => {
  const report = jest.fn();
  const { act: touch, stop } = watchInactivity(15 * MINUTE, report);
  jest.advanceTimersByTime(10 * MINUTE);
  touch();
  // The clock goes back an hour, but the timers do not: the touch at minute 10 still gives 15
  // more, so nothing is reported one millisecond before minute 25.
  jest.setSystemTime(Date.now() - 60 * MINUTE);
  jest.advanceTimersByTime(15 * MINUTE - 1);
  expect(report).not.toHaveBeenCalled();
  // This millisecond brings `false`, the first touch `true`, the second touch nothing.
  jest.advanceTimersByTime(1);
  touch();
  touch();
  jest.advanceTimersByTime(15 * MINUTE);
  expect(report.mock.calls).toEqual([[false], [true], [false]]);
  // Idleness that goes on is reported again, without a touch in between.
  jest.advanceTimersByTime(15 * MINUTE);
  expect(report).toHaveBeenCalledTimes(4);
  stop();
  jest.advanceTimersByTime(60 * MINUTE);
  expect(report).toHaveBeenCalledTimes(4);
});

function start({ actions = [] as Parameters<typeof store.dispatch>[0][] } = {}) {
  let hook!: ReturnType<typeof useSessionInactivityTimeout> & ReturnType<typeof useLogout>;
  const listeners: ((state: AppStateStatus) => void)[] = [];
  // Keeps the listeners for `changeAppState`; `remove` does nothing, so they stay in the list
  // after an unmount.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => undefined } as ReturnType<typeof AppState.addEventListener>;
  });
  const Watched = () => {
    hook = { ...useSessionInactivityTimeout(), ...useLogout() };
    return <SystemAlertHost />;
  };
  // The permission starts as true, so that a change on the way back to the app can be seen.
  const view = renderScreen(<Watched />, { actions: [logIn(), setPermission(true), ...actions] });
  const changeAppState = (state: AppStateStatus) =>
    act(() => listeners.forEach((listener) => listener(state)));
  return { ...view, hook, changeAppState };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('who answers the warning stays; who answers too late is told so', async () => {
  const { hook } = start();
  act(() => hook.onUserActivityChanged(false));
  // A repeated report must leave no second countdown behind once the warning is answered.
  act(() => hook.onUserActivityChanged(false));
  // One second short of the 20 after which the session ends.
  await wait(19_000);
  press('Przedłuż sesję');
  await wait(MINUTE);
  expect(isSignedIn()).toBe(true);
  expect(screen.queryByText('Brak aktywności')).toBeNull();

  act(() => hook.onUserActivityChanged(false));
  await wait(20_000);
  expect(isSignedIn()).toBe(false);
  // The session is gone but the warning still stands; its button now leads to the news of the end.
  press('Przedłuż sesję');
  expect(screen.getByText('Sesja wygasła')).toBeOnTheScreen();
  press('OK');
});

test('whom the mobile network knows is signed in again, also when the sign-out is slower than they are', async () => {
  const { hook, request } = start({
    actions: [storeToken({ access_token: 'A' }), switchCurrentLoginContext(LoginType.AUTOMATIC)],
  });
  // No request is ever answered, so both alerts are pressed while the operator is still silent.
  // The context must stay AUTOMATIC, not become the SSO that `signOutHere` falls back to.
  request.mockImplementation(() => new Promise(() => undefined));
  act(() => hook.onUserActivityChanged(false));
  await wait(20_000);
  press('Przedłuż sesję');
  press('OK');
  await wait(5_000);
  expect(store.getState().auth).toMatchObject({ loggedIn: false, currentLoginContext: LoginType.AUTOMATIC });
});

test.each<[string, (app: ReturnType<typeof start>) => Promise<void>]>([
  [
    'after a long time elsewhere',
    async ({ changeAppState }) => {
      changeAppState('background');
      // 16 minutes are more than the 15 of `appTimeout`.
      jest.setSystemTime(Date.now() + 16 * MINUTE);
      changeAppState('active');
      await wait(0);
    },
  ],
  [
    'after a warning that nobody has answered in time',
    async ({ hook }) => {
      act(() => hook.onUserActivityChanged(false));
      await wait(20_000);
      press('Przedłuż sesję');
    },
  ],
])('%s the customer reads that the session is over, and no question of it', async (_when, end) => {
  const app = start();
  // A question asked during the session must go with it; `signOutHere` hands `closeAlerts` only
  // the two inactivity titles.
  act(() => showSystemAlert('Wylogować z telefonu?'));
  await end(app);
  expect(isSignedIn()).toBe(false);
  expect(screen.getByText('Sesja wygasła')).toBeOnTheScreen();
  press('OK');
  expect(firstAlert()).toBeNull();
});

test('the warning ends with the session', async () => {
  const { hook, unmount } = start();
  act(() => hook.onUserActivityChanged(false));
  // Signs out past the hook while the countdown runs. The minute below is three times its 20
  // seconds, so a timer left over would end the next session.
  act(() => void store.dispatch(logout()));
  unmount();
  act(() => void store.dispatch(logIn()));
  await wait(MINUTE);
  expect(isSignedIn()).toBe(true);
});

test('in the background nobody is warned; who comes back in time is', async () => {
  const { hook, changeAppState } = start();
  changeAppState('background');
  // Idleness noticed in the background is remembered: the warning appears only on return.
  act(() => hook.onUserActivityChanged(false));
  expect(screen.queryByText('Brak aktywności')).toBeNull();
  changeAppState('active');
  press('Przedłuż sesję');

  changeAppState('background');
  // This time the stay is too long, and the session ends without a warning first.
  jest.setSystemTime(Date.now() + 16 * MINUTE);
  act(() => hook.onUserActivityChanged(false));
  changeAppState('active');
  await wait(0);
  expect(isSignedIn()).toBe(false);
  expect(screen.queryByText('Brak aktywności')).toBeNull();
});

test('a logout under way warns nobody', async () => {
  // Without a token `sayGoodbye` returns at once, and no logout would stay under way.
  const { hook, request } = start({ actions: [storeToken({ access_token: 'A' })] });
  request.mockImplementation(() => new Promise(() => undefined));
  act(() => hook.onLogout());
  act(() => hook.onUserActivityChanged(false));
  expect(screen.queryByText('Brak aktywności')).toBeNull();
  // Lets the patience of `useLogout` run out, so that its shared `running` is empty for the next
  // test.
  await wait(5_000);
});

test('a window that is made anew after the time is over never draws the session', () => {
  // Notes at each render whether the customer was signed in, so even a single frame of the old
  // session would show.
  const drawn: boolean[] = [];
  const Screen = () => {
    drawn.push(isSignedIn());
    return null;
  };
  const open = () =>
    renderScreen(
      <SessionGate>
        <Screen />
      </SessionGate>,
    ).unmount();
  [logIn(), appMovedToBackground()].forEach((action) => store.dispatch(action));
  // Exactly 900,000 ms is not over yet, as the comparison is strict; the one millisecond added
  // below makes it so.
  jest.setSystemTime(Date.now() + 15 * MINUTE);
  open();
  jest.setSystemTime(Date.now() + 1);
  open();
  // The only `true` is the very first render; the second window has drawn nothing but the
  // signed-out state.
  expect([drawn[0], drawn.at(-1), drawn.lastIndexOf(true)]).toEqual([true, false, 0]);
});

test.each([
  [15 * MINUTE, true],
  [15 * MINUTE + 1, false],
  // The clock was set back: nobody knows how long it was.
  [-60 * MINUTE, false],
])('after %d ms in the background the session is open: %s', async (time, isOpen) => {
  const { changeAppState, getState } = start();
  changeAppState('background');
  jest.setSystemTime(Date.now() + time);
  changeAppState('active');
  await wait(0);
  expect(isSignedIn()).toBe(isOpen);
  // Back in time, the app takes over what changed in the system meanwhile.
  expect(getState().notifications.permissionEnabled).toBe(!isOpen);
  // A return in time clears the timestamp. Left in place, it would make `isSessionOver` true
  // later, in the middle of use.
  expect(getState().appInfo.appBackgroundTimestamp === undefined).toBe(isOpen);
});
