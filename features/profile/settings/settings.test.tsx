/*
 * Opens the settings screen within the profile group, with prepared server answers, and checks
 * what its tiles do and when the pay-TV section shows. The cases cover a system that refuses to
 * open its settings, the context left behind for the avatar, and the accounts for which pay-TV can
 * be managed. Fake timers and mocks are set before each test and undone after it.
 */
import { screen } from '@testing-library/react-native';

import { LoginType, SSOLoginSubtype, switchCurrentLoginContext, switchSsoLoginSubtype } from '@/core/store';
import * as appLinks from '@/platform/appLinks';
import { account } from '@/test/account';
import { openGroup, press } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  jest.useFakeTimers();
  // The failing case below logs its error on purpose; the mock keeps that out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The spy is set only once the screen is open, and makes the second step of the notification hook
// reject. The text looked for is that of the alert shown in that catch.
test('the customer hears when the system does not open its settings', async () => {
  await openGroup(profileGroup, 'SettingsAccountView');
  jest.spyOn(appLinks, 'openAppSettings').mockRejectedValue(new Error('No such activity'));
  await press('Zarządzaj powiadomieniami');
  screen.getByText('Nie można otworzyć okna');
});

// Each row has a label, the customer's numbers and the msisdn expected in the context after the
// press. Both start with 48600100101 as context, so undefined in the second row shows that it was
// cleared.
test.each([
  ['the only number', ['48600100101'], '48600100101'],
  ['a number to be chosen', ['48600100101', '48600100102'], undefined],
])('the avatar is that of %s', async (_which, msisdns, expected) => {
  const { getState, opened } = await openGroup(profileGroup, 'SettingsAccountView', {
    context: { msisdn: '48600100101' },
    elsewhere: ['ChangeAvatarView'],
    answers: {
      'GET /api/v1/sso/client': {
        accounts: [account('1', { subscriptions: msisdns.map((msisdn) => ({ msisdn })) })],
      },
    },
  });
  await press('Zmień awatar');
  expect(opened).toHaveBeenCalledWith('ChangeAvatarView', undefined);
  expect(getState().user.context.msisdn).toBe(expected);
});

// Only an answer with an empty list of accounts hides the tile. Without an answer it stays, so a
// customer is not denied it while the state is unknown.
test.each([
  ['can be linked', { crossConnectionAvailability: 'ruvudoru_available' }, true],
  ['is linked', { accounts: [{ id: '1' }] }, true],
  ['is not known yet', undefined, true],
  ['does not exist', { accounts: [] }, false],
])('a pay-TV account that %s can be managed: %s', async (_state, client, expected) => {
  await openGroup(profileGroup, 'SettingsAccountView', {
    answers: { 'GET /api/v1/sevrabox/client': client },
  });
  expect(screen.queryByRole('button', { name: /^Zarządzaj wyświetlaniem/ }) !== null).toBe(expected);
});

test.each([
  ['a business', switchSsoLoginSubtype(SSOLoginSubtype.BUSINESS)],
  ['whoever signed in without an account', switchCurrentLoginContext(LoginType.AUTOMATIC)],
])('%s has no pay-TV account to manage', async (_who, action) => {
  await openGroup(profileGroup, 'SettingsAccountView', { actions: [action] });
  // Finding another tile first proves that the screen has rendered; otherwise the missing pay-TV
  // button would prove nothing.
  screen.getByRole('button', { name: 'Ekran startowy' });
  expect(screen.queryByRole('button', { name: /^Zarządzaj wyświetlaniem/ })).toBeNull();
});
