/*
 * Changes the simulated device and follows a listener and the hook side by side.
 */
import { act, renderHook } from '@testing-library/react-native';

import { device } from '../simulatedDevice';
import { onNetworkChange, useNetworkState } from './index.web';

test('a change of the connection is told once, to listeners and to screens', () => {
  const heard: unknown[] = [];
  const stop = onNetworkChange(({ type }) => heard.push(type));
  const { result } = renderHook(useNetworkState);

  act(() => void (device.connection = 'none'));
  expect(result.current).toEqual({ type: 'none', isInternetReachable: false });
  // This leaves the connection alone, so 'none' must not be heard a second time.
  act(() => void (device.fontScale = 2));
  act(() => void (device.connection = 'cellular'));
  expect(result.current).toEqual({ type: 'cellular', isInternetReachable: true });

  stop();
  act(() => void (device.connection = 'wifi'));
  // The first 'wifi' is the state told at once on joining; the last change comes after stop and is
  // missing.
  expect(heard).toEqual(['wifi', 'none', 'cellular']);
});
