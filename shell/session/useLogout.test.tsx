/*
 * Runs `useLogout` against a mocked `request` on a fake clock and checks what the operator hears,
 * in which order, and what the store holds afterwards. `start` signs in with a session 65 seconds
 * old; the token's remaining life, in seconds, decides whether the logout begins with an exchange.
 * The promise of a running logout is shared by the whole module, so each test that starts one lets
 * it finish.
 */
import { act } from '@testing-library/react-native';

import {
  logIn,
  LoginType,
  setSessionStartTime,
  SSOLoginSubtype,
  store,
  storeToken,
  switchCurrentLoginContext,
} from '@/core/store';
import { renderScreen } from '@/test/renderScreen';

import { useLogout } from './useLogout';

// Farewell requests that fail are logged by the hook, and some tests make them fail.
(['info', 'warn', 'error'] as const).forEach((level) => jest.spyOn(console, level).mockImplementation());

const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));

/**
 * Without a refresh token `renew` would keep the old token, however close its end.
 */
const token = (expires_in: number) =>
  storeToken({ access_token: 'OLD', refresh_token: 'REFRESH', expires_in });

function start(expiresIn: number, answers = {}) {
  let hook!: ReturnType<typeof useLogout>;
  const Screen = () => {
    hook = useLogout();
    return null;
  };
  const actions = [token(expiresIn), setSessionStartTime(Date.now() - 65_000), logIn()];
  const view = renderScreen(<Screen />, { actions, answers });
  // Each call as method, address and authorization; Basic credentials are cut down to the word.
  const requests = () =>
    view.request.mock.calls.map(([url, options]) => {
      const { Authorization = '' } = options?.headers as Record<string, string>;
      return [options?.method, url, Authorization.replace(/^Basic .*/, 'Basic')].join(' ');
    });
  return { ...view, hook, requests };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const finish = () => act(() => jest.advanceTimersByTimeAsync(0));

test('a token near its end is exchanged before the farewell', async () => {
  const answers = {
    'POST /oauth/v1/token': { access_token: 'NEW', expires_in: 300 },
    'POST /api/v2/event': {},
  };
  // 5 seconds are within the 10 of `REFRESH_MARGIN`, so the exchange comes first.
  const { hook, requests, request, getState, services, cache } = start(5, answers);
  services.loginService.send('LoginViaSSO');
  cache.setQueryData(['sso/client'], {});

  hook.onLogout();
  // Joins the logout under way: three requests follow, not six.
  hook.onLogout();
  await finish();
  expect(requests()).toEqual([
    'POST /oauth/v1/token Basic',
    'POST /api/v2/event Bearer NEW',
    'DELETE /oauth/v1/logout Bearer NEW',
  ]);
  // 65,000 ms make 65 whole seconds, counted before the exchange.
  expect(request.mock.calls[1]?.[1]?.body).toBe(
    '{"eventType":"user_active_time","timeSpentInApp":"1m i 5s"}',
  );
  expect(getState().auth).toMatchObject({ loggedIn: false, currentLoginContext: 'SSO' });
  expect(getState().auth.tokenData).toBeUndefined();
  expect(cache.getQueryCache().getAll()).toEqual([]);
  expect(services.loginService.getState().value).toBe('LoginNavigator');
});

test('an operator who is silent holds nobody for long, and still hears which session has ended', async () => {
  const { hook, requests, request, getState } = start(5);
  // Holds the resolver of the latest request, so the test decides when the operator speaks.
  let answer!: (response: Response) => void;
  request.mockImplementation(() => new Promise((resolve) => (answer = resolve)));

  hook.onLogout(SSOLoginSubtype.BUSINESS);
  // The patience is 5 seconds: at 4 the customer is still signed in, one second later no longer.
  await act(() => jest.advanceTimersByTimeAsync(4_000));
  expect(getState().auth.loggedIn).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(getState().auth).toMatchObject({ loggedIn: false, ssoLoginSubtype: 'Business' });

  dispatch(storeToken({ access_token: 'NEXT' }));
  const late = answer;
  request.mockImplementation(() => Promise.resolve(Response.json({})));
  // The exchange answers after the next sign-in. `renew` finds another token in the store and
  // leaves it there, but the farewell goes on with the late one.
  late(Response.json({ access_token: 'LATE' }));
  await finish();
  expect(getState().auth.tokenData?.access_token).toBe('NEXT');
  expect(requests().slice(1)).toEqual([
    'POST /api/v2/event Bearer LATE',
    'DELETE /oauth/v1/logout Bearer LATE',
  ]);
});

test('a session that ends at once during a logout takes nothing from the next one', async () => {
  const { hook, request, getState } = start(300);
  request.mockImplementation(() => new Promise(() => undefined));
  hook.onLogout();
  // A farewell is already running, so no second one starts and one request is all.
  hook.logOutAtOnce();
  expect(getState().auth.loggedIn).toBe(false);
  // The waiting logout compares start times after its 5 seconds; a new one tells it that its
  // session is gone.
  dispatch(setSessionStartTime(Date.now()));
  dispatch(logIn());
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(request).toHaveBeenCalledTimes(1);
  expect(getState().auth.loggedIn).toBe(true);
});

// With -1 the token has expired, so `hasRunOut` keeps the way in; with 300 it is still valid and
// SSO takes its place.
test.each([
  ['whose hour is over opens anew', -1, LoginType.AUTOMATIC],
  ['that the operator has ended does not', 300, LoginType.SSO],
])('a session by the mobile network %s', (_how, left, wayIn) => {
  const { hook, getState } = start(left);
  dispatch(switchCurrentLoginContext(LoginType.AUTOMATIC));
  hook.logOutAtOnce();
  expect(getState().auth).toMatchObject({ loggedIn: false, currentLoginContext: wayIn });
});

test('without a connection the session ends all the same; the gate may lead to a new account', async () => {
  const { hook, request, getState } = start(300);
  request.mockImplementation(() => Promise.reject(new TypeError('Network request failed')));
  hook.onLogoutAndCreateAccountSSO();
  await finish();
  // The report and the revocation: 300 seconds need no exchange, and the failure of the first does
  // not stop the second.
  expect(request).toHaveBeenCalledTimes(2);
  expect(getState().auth).toMatchObject({ loggedIn: false, isCreateAccountSSO: true });
});

test('signed out, a logout clears up without a request', async () => {
  const { hook, request, services } = start(300);
  hook.onLogout();
  await finish();
  // Forgets the requests of the first logout; the second finds no token, yet still restarts the
  // login flow.
  request.mockClear();
  services.loginService.send('LoginViaSSO');
  hook.onLogout();
  await finish();
  expect(request).not.toHaveBeenCalled();
  expect(services.loginService.getState().value).toBe('LoginNavigator');
});
