/*
 * Holds the exact text of a log line against a fixed time, and shows that parts which JSON cannot
 * write still come out as plain text.
 */
import { logLine } from './logLine';

const now = new Date(0);

test('a line tells when, how bad and what', () => {
  expect(logLine('warn', ['Device error', { code: 'otp_invalid' }, new TypeError('lost')], now)).toBe(
    '1970-01-01T00:00:00.000Z warn Device error {"code":"otp_invalid"} TypeError: lost\n',
  );
});

test('a value that has no text form is no failure', () => {
  // An object that holds itself makes JSON.stringify throw, while undefined makes it return
  // undefined; both end in String().
  const round: Record<string, unknown> = {};
  round['self'] = round;
  expect(logLine('info', [round, undefined], now)).toContain('[object Object] undefined');
});
