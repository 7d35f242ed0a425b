/*
 * Checks which addresses the browser's `openUrl` accepts and where they go: into the simulated
 * device's record, and, when the app is not steered, on to the page's location as well. The record
 * and the steering are reset before each test.
 */
import { device } from '../simulatedDevice';
import { canOpenUrl, openPhone, openUrl } from './index.web';

/**
 * Jest lifts the mock above this line, and lets its factory use an outer variable only if the name
 * begins with "mock".
 */
let mockIsSteered = true;
jest.mock('../simulatedDevice', () =>
  Object.defineProperty({ ...jest.requireActual<object>('../simulatedDevice') }, 'isSteered', {
    // A getter, so that a test can still change the value after the modules have loaded.
    get: () => mockIsSteered,
  }),
);

beforeEach(() => {
  device.opened = [];
  mockIsSteered = true;
});

test('what the system is to open is recorded', async () => {
  await openUrl('https://zorvo.example/oferta');
  await openUrl('mailto:dane@zorvo.example');
  await openUrl('SMS:80555?body=START');
  await openUrl('moj-bank://zaplac/1');
  await openUrl('intent://zaplac/2#Intent;package=pl.bank;scheme=moj-bank;component=pl.bank/.Ukryte;end');
  await openPhone('+48790500500');
  // `encodeURIComponent` leaves `*` alone and turns `#` into `%23`. The plus in the number above
  // is encoded too, then put back.
  await openPhone('*101#');
  expect(device.opened).toEqual([
    'https://zorvo.example/oferta',
    'mailto:dane@zorvo.example',
    'SMS:80555?body=START',
    'moj-bank://zaplac/1',
    'moj-bank://zaplac/2',
    'tel:+48790500500',
    'tel:*101%23',
  ]);
});

test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'file:///data/secret',
  'Content://contacts/people',
  'intent://x#Intent;component=pl.bank/.Ukryte;end',
  'intent://x#Intent;scheme=file;end',
  'intent:x#Intent;scheme=intent;end',
  'data:,x',
  'BLOB:https://zorvo.example/1',
  '//zorvo.example',
  'oferta',
])('an address from outside opens nothing else: %s', async (url) => {
  await expect(openUrl(url)).rejects.toThrow();
  expect(device.opened).toEqual([]);
});

test.each([
  'tel:790500500',
  'mailto:dane@zorvo.example',
  'geo:52.2371,21.0176',
  'market://details?id=com.tarvik',
])("a phone's browser hands %s to the system", async (url) => {
  mockIsSteered = false;
  const assign = jest.fn();
  Object.assign(window, { location: { assign } });
  await openUrl(url);
  expect(assign).toHaveBeenCalledWith(url);
  await expect(canOpenUrl(url)).resolves.toBe(true);
});
