import { act, waitFor } from '@testing-library/react-native';

import { operator, renderApiHook } from '@/core/api/testing/renderApiHook';
import { logIn, logout, saveDeviceId, selectDeviceId, store, updateUserAppId } from '@/core/store';
import { getPushToken } from '@/platform/push';

import { pushToken } from './pushToken';
import { useDeviceId } from './useDeviceId';
import { useFirebaseDeviceId } from './useFirebaseDeviceId';

const sentTokens = () =>
  operator.mock.calls.map(
    ([, options]) => (JSON.parse(options?.body as string) as { firebaseId: string }).firebaseId,
  );

jest.spyOn(console, 'warn').mockImplementation();

test('a new installation registers after sign-in, and again with its push token', async () => {
  expect(selectDeviceId(store.getState())).toBe('');
  const { result } = renderApiHook(useDeviceId);
  expect(result.current.deviceId).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4/);
  expect(store.getState().notifications.deviceIdSaved).toBe(result.current.deviceId);
  expect(operator).not.toHaveBeenCalled();

  act(() => void store.dispatch(logIn()));
  await waitFor(() => expect(sentTokens()).toEqual(['']));
  const [url, options] = operator.mock.calls[0]!;
  expect([url, options?.method]).toEqual([`/api/v1/device/${result.current.deviceId}`, 'PUT']);

  // Several screens ask for the token; one registration follows.
  const token = await getPushToken();
  renderApiHook(useFirebaseDeviceId);
  renderApiHook(useFirebaseDeviceId);
  await waitFor(() => expect(sentTokens()).toEqual(['', token]));

  act(() => void store.dispatch(updateUserAppId('ewa')));
  await waitFor(() => expect(sentTokens()).toEqual(['', token, token]));
  // Whoever the network recognises has no name at first.
  act(() => void store.dispatch(updateUserAppId('AUTOMATIC')));
  act(() => void store.dispatch(updateUserAppId('ewa')));
  await act(async () => {});
  expect(sentTokens()).toHaveLength(3);

  act(() => void store.dispatch(logout()));
  act(() => void store.dispatch(logIn()));
  await act(async () => {});
  expect(sentTokens()).toHaveLength(3);
});

test('each attempt sends the token of that moment, until the session ends', async () => {
  jest.useFakeTimers();
  store.dispatch(saveDeviceId('device'));
  store.dispatch(logIn());
  renderApiHook(useDeviceId);
  operator.mockImplementation(() => Promise.reject(new TypeError('Network request failed')));

  act(() => pushToken.learn('old'));
  await act(() => jest.advanceTimersByTimeAsync(0));
  act(() => pushToken.learn('new'));
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(sentTokens()).toEqual(['old', 'new']);

  act(() => void store.dispatch(logout()));
  await act(() => jest.advanceTimersByTimeAsync(3_600_000));
  expect(sentTokens()).toHaveLength(2);
  jest.useRealTimers();
});
