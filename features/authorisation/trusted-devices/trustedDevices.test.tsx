/*
 * Runs the device list, the details view and the removal between them against scripted answers.
 * The answers are keyed by method and path, and the helpers at the top supply an access token and
 * ready-made devices. The removal tests cover what happens when the DELETE fails but a fresh list
 * shows that the device has gone.
 */
import { notifyManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { logIn, saveDeviceId, selectLoggedIn, storeToken } from '@/core/store';
import { openGroup, press } from '@/test/openGroup';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import type { TrustedDevice } from './api';
import { TrustedDeviceDetailsView } from './TrustedDeviceDetailsView';
import { trustedDevicesListGroup } from './TrustedDevicesListGroup';
import { TrustedDevicesListView } from './TrustedDevicesListView';

// Answers arrive by themselves; what they change on the screen belongs to the test.
notifyManager.setNotifyFunction((notify) => act(notify));

/**
 * Stores an access token before the view renders.
 */
const open = (view: ReactElement, answers?: Record<string, unknown>) =>
  renderScreen(view, { actions: [storeToken({ access_token: 'token', expires_in: 300 })], answers });

// No answers are given here, so the first request fails and the retry button appears. Two calls
// are expected: the first load and the one after the press.
test('a device list that did not come is asked for again in its place', async () => {
  const { request } = open(<TrustedDevicesListView />);
  fireEvent.press(await screen.findByRole('button', { name: 'Spróbuj ponownie' }));
  // A function, so that each attempt of waitFor counts the calls afresh.
  const asked = () => request.mock.calls.filter(([url]) => url.endsWith('/trusted-devices'));
  await waitFor(() => expect(asked()).toHaveLength(2));
});

/**
 * The id doubles as the name, which lets tests find a tile by its id. The changes are spread last
 * and so override the defaults.
 */
const device = (id: string, changes: Partial<TrustedDevice> = {}): TrustedDevice => ({
  id,
  name: id,
  type: 'Mobile',
  osName: 'android',
  createDate: '2026-03-01T10:00:00Z',
  lastLoginDate: '2026-03-02T10:00:00Z',
  ...changes,
});
// Without a name or browser name, nameOf falls back to the system, hence "android" in the button.
// The missing dates must leave neither a label nor a broken value behind.
test('a device of which little is known says no more', () => {
  open(
    <TrustedDeviceDetailsView
      route={{ params: { device: { id: 'phone-1', type: 'Mobile', osName: 'android' } } }}
    />,
  );
  expect(screen.getByText('Wyloguj się z android')).toBeTruthy();
  expect(screen.queryByText(/Pierwsze logowanie|Ostatnia aktywność|undefined|Invalid/)).toBeNull();
});

const listPath = 'GET /api/v1/sso/trusted-devices';

// The saved device id equals the one shown, so the hook takes it for this device. The 504 makes
// the removal throw, but the refetched list holds only phone-2, which counts as proof of removal,
// and the logout follows.
test('whoever removed this device is signed out, also when the answer was lost', async () => {
  const { getState } = renderScreen(
    <>
      <TrustedDeviceDetailsView route={{ params: { device: device('phone-1') } }} />
      <SystemAlertHost />
    </>,
    {
      actions: [logIn(), saveDeviceId('phone-1'), storeToken({ access_token: 'token', expires_in: 300 })],
      answers: {
        'DELETE /api/v1/sso/trusted-device/phone-1': new Response('<html>', { status: 504 }),
        [listPath]: { devices: [device('phone-2')] },
      },
    },
  );
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined); // the operator hears nothing of the farewell
  fireEvent.press(screen.getByRole('button', { name: /^Wyloguj się z/ }));
  fireEvent.press(await screen.findByRole('button', { name: 'Wyloguj' }));
  await waitFor(() => expect(selectLoggedIn(getState())).toBe(false));
});

test.each([
  ['whose answer was lost', new Response('<html>', { status: 504 })],
  ['that another phone was quicker with', Response.json({ status: 404 }, { status: 404 })],
])('a removal %s is told as done', async (_what, answer) => {
  jest.useFakeTimers();
  // This object is changed halfway through the test, so it has to be the same one that the screens
  // are answered from.
  const answers: Record<string, unknown> = {
    [listPath]: { devices: [device('phone-2'), device('phone-3')] },
    'DELETE /api/v1/sso/trusted-device/phone-2': answer,
  };
  await openGroup(trustedDevicesListGroup, 'TrustedDevicesListView', { answers });
  await press('phone-2');
  // Swapped only after phone-2 was opened from the first list. From here on a refetch finds it
  // gone, which turns the failed DELETE into a success.
  answers[listPath] = { devices: [device('phone-3')] };
  await press('Wyloguj się z phone-2');
  await press('Wyloguj');
  screen.getByRole('button', { name: 'phone-3' });
  expect(screen.queryByText(/phone-2/)).toBeNull();
  jest.useRealTimers();
});

// Nivo 6 logged in at 10:00+01:00, which is 09:00 UTC, an hour before Nivo 5 at 10:00 UTC. It
// therefore comes last, which a comparison of the times as text would not ensure by the moment
// they mean. The pattern below also matches the fridge, so its absence from the result proves that
// it is hidden.
test('devices stand in their groups, the latest first; unknown types stay hidden', async () => {
  const devices = [
    device('Nivo 5'),
    device('Okno', { type: 'WEB', browserName: 'Lis' }),
    device('Lodówka', { type: 'Fridge' }),
    device('Nivo 6', { lastLoginDate: '2026-03-02T10:00:00+01:00' }),
    device('Nivo 7', { lastLoginDate: '2026-04-02T10:00:00Z' }),
  ];
  open(<TrustedDevicesListView />, { [listPath]: { devices } });
  await screen.findByText('Zapamiętane przeglądarki');
  expect(screen.getAllByText(/^(Nivo|Okno|Lod)/).map(({ children }) => children[0])).toEqual([
    'Okno (Lis)',
    'Nivo 7',
    'Nivo 5',
    'Nivo 6',
  ]);
});
