/*
 * Opens the avatar screen with an empty context, so an agreement has to be chosen before its
 * picture can be changed.
 */
import { screen } from '@testing-library/react-native';

import { setUserContext } from '@/core/store';
import { account } from '@/test/account';
import { press } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the picture of a chosen agreement is changed, as often as one likes', async () => {
  await openDashboard('ChangeAvatarView', {
    accounts: [account('1', { agreements: [{ id: 'RAT/1' }] })],
    actions: [setUserContext({})],
  });
  await press(/RAT\/1/, 'radio');
  await press('Gotowe');
  screen.getByText('Umowa ratalna');
  await press('Generuj awatar');
  await press('Anuluj');
  // This second round works only if cancelling has reset the screen's choosing state; otherwise
  // the press would change nothing.
  await press('Generuj awatar');
  await press('Zapisz');
  expect(screen.queryByText('Wybierz awatar')).toBeNull();
});
