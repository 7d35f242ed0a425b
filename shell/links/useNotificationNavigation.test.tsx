import { act, screen } from '@testing-library/react-native';

import { setMainFLowNavigator } from '@/core/store';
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

function Outcome() {
  const { handleDeeplink } = useNotificationNavigation();
  return <PrimaryButton onPress={() => handleDeeplink('app://home')}>Wiadomość</PrimaryButton>;
}

test('a message that leads home does not close the outcome that it had to wait for', async () => {
  const group = [
    loadedScreen('AuthenticatedHomeView', Home, { titleKey: null }),
    loadedScreen('TodoView', Outcome, { titleKey: null }),
  ];
  await openGroup(group, 'AuthenticatedHomeView', { actions: [setMainFLowNavigator(true)] });
  await press('Zamów');
  const release = holdScreen();
  await press('Wiadomość');
  act(release);
  await settle();

  await press('Wiadomość');
  expect(screen.queryByRole('button', { name: 'Wiadomość' })).toBeNull();
});
