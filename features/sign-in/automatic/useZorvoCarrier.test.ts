/*
 * Checks how useZorvoCarrier judges the network name, and that it settles without one. The carrier
 * lookup is mocked and the clock is fake, so the time limit passes without real waiting.
 */
import { act, renderHook } from '@testing-library/react-native';

import * as carrier from '@/platform/carrier';

import { useZorvoCarrier } from './useZorvoCarrier';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Even a wait of 0 is needed: advancing the clock asynchronously lets the promise callbacks run
 * before the result is read.
 */
const lookUp = async (answer: Promise<string | null>, wait = 0) => {
  jest.spyOn(carrier, 'getCarrierName').mockReturnValue(answer);
  const { result } = renderHook(useZorvoCarrier);
  await act(() => jest.advanceTimersByTimeAsync(wait));
  return result.current.isZorvoCarrier;
};

test.each([
  ['ZORVO', true],
  [' zorvo ', true],
  ['Zorvo Roaming', false],
  ['Inny operator', false],
  // Whoever does not say is taken for one of the operator's.
  ['--', true],
  ['  ', true],
  [null, true],
])('the network "%s": %p', async (name, isZorvo) =>
  expect(await lookUp(Promise.resolve(name))).toBe(isZorvo),
);

test('a phone that refuses to tell, or never does, keeps nobody waiting', async () => {
  expect(await lookUp(Promise.reject(new Error('Not allowed')))).toBe(true);
  const never = new Promise<null>(() => undefined);
  // The limit is 1000 ms: at 900 the answer is still open, at 1000 it falls back to true.
  expect(await lookUp(never, 900)).toBeUndefined();
  expect(await lookUp(never, 1000)).toBe(true);
});
