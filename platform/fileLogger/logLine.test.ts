import { logLine } from './logLine';

const now = new Date(0);

test('a line tells when, how bad and what', () => {
  expect(logLine('warn', ['Modify device error', { status: 404 }, new TypeError('lost')], now)).toBe(
    '1970-01-01T00:00:00.000Z warn Modify device error {"status":404} TypeError: lost\n',
  );
});

test.each([
  ['Authorization: Bearer abc.DEF-1'],
  [{ headers: { Authorization: 'Basic YWJjLkRFRi0x' }, access_token: 'abc.DEF-1' }],
  [{ variables: { password: 'abc.DEF-1 and a blank', pin: 'abc.DEF-1' } }],
  ['/oauth?refresh_token=abc.DEF-1&grant_type=x'],
])('no secret reaches the file: %j', (part) => {
  expect(logLine('info', [part], now)).not.toMatch(/abc|YWJj|blank/);
});

test('a value that has no text form is no failure', () => {
  const round: Record<string, unknown> = {};
  round['self'] = round;
  expect(logLine('info', [round, undefined], now)).toContain('[object Object] undefined');
});
