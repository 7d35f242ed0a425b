/*
 * Checks that the first run of enough digits is taken, cut to the wanted length, and that nothing
 * is read after stop.
 */
import { appOtpReader } from './appOtpReader';

test.each([
  ['Kod: 1234, ważny 5 minut', 4, '1234'],
  ['Kod: 1234, ważny 5 minut', 6, undefined],
  ['Nr 12345678', 6, '123456'],
])('the code in "%s" with %d digits is %s', (text, length, code) => {
  const onCode = jest.fn();
  const stop = appOtpReader(length, onCode)();
  globalThis.simulatedDevice?.receiveSms?.(text);
  stop();
  globalThis.simulatedDevice?.receiveSms?.('Kod: 999999');
  expect(onCode.mock.calls).toEqual(code ? [[code]] : []);
});
