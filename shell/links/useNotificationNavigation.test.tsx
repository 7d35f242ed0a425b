/*
 * Presses links while a screen is held or the accounts are absent, and checks which navigation
 * follows once nothing is in the way. Both tests mark the home screen as shown; otherwise a link
 * would be put into the store rather than followed.
 */
import { act, screen } from '@testing-library/react-native';

import { setMainFLowNavigator } from '@/core/store';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';
import { PrimaryButton } from '@/ui-kit';

import { holdScreen } from '../navigation/heldScreen';
import { loadedScreen, useAppNavigation } from '../navigation/routes';
import { useNotificationNavigation } from './useNotificationNavigation';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

function Home() {
  const navigation = useAppNavigation();
  return <PrimaryButton onPress={() => navigation.navigate('TodoView')}>Zamów</PrimaryButton>;
}

const messageTo = (link: string) =>
  function Message() {
    const { handleDeeplink } = useNotificationNavigation();
    return <PrimaryButton onPress={() => handleDeeplink(link)}>Wiadomość</PrimaryButton>;
  };

test('a message that leads home does not close the outcome that it had to wait for', async () => {
  const group = [
    loadedScreen('AuthenticatedHomeView', Home, { titleKey: null }),
    loadedScreen('TodoView', messageTo('app://home'), { titleKey: null }),
  ];
  await openGroup(group, 'AuthenticatedHomeView', { actions: [setMainFLowNavigator(true)] });
  await press('Zamów');
  const release = holdScreen();
  await press('Wiadomość');
  // This press had to wait, so its link to home is dropped and the message stays on screen.
  act(release);
  await settle();

  // Nothing is held any more: the same link now goes back to the existing home and takes this
  // screen away.
  await press('Wiadomość');
  expect(screen.queryByRole('button', { name: 'Wiadomość' })).toBeNull();
});

test('a message about a number waits until the accounts have loaded, and for what costs money', async () => {
  // openGroup gets this very object, so the accounts stay absent until an answer is added below.
  const answers: Record<string, unknown> = {};
  const message = messageTo('app://change_tariff?msisdn=600100101');
  const { opened, cache } = await openGroup(
    [loadedScreen('TodoView', message, { titleKey: null })],
    'TodoView',
    {
      actions: [setMainFLowNavigator(true)],
      answers,
      elsewhere: ['AvailableTariffPlansView', 'SelectContextView'],
    },
  );
  await press('Wiadomość');
  expect(opened).not.toHaveBeenCalled();

  // Held before the accounts arrive, so the link passes from one wait straight into the next.
  const release = holdScreen();
  answers['GET /api/v1/sso/client'] = { accounts: [account('1', { type: 'Prepaid' })] };
  await act(() => cache.refetchQueries());
  await settle();
  expect(opened).not.toHaveBeenCalled();
  act(release);
  await settle();
  // A number was found among the accounts, so the screen for choosing one does not open.
  expect(opened.mock.calls).toEqual([['AvailableTariffPlansView', undefined]]);
});
