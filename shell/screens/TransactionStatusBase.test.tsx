/*
 * Checks how a payment status becomes a picture, which buttons are offered with it, and what
 * pressing them does. The first tests render the component alone with a stored notification
 * setting. The last one builds a real stack of three screens, because only there can a press too
 * many close the wrong one.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setPermission } from '@/core/store';
import { openGroup, press, pressTwice } from '@/test/openGroup';
import { renderScreen } from '@/test/renderScreen';
import { PrimaryButton } from '@/ui-kit';

import { loadedScreen, useAppNavigation } from '../navigation/routes';
import { TransactionStatusBase } from './TransactionStatusBase';

const translations = { title: 'Płatność', description: 'Opis' };

// The columns are the status, the stored notification setting, the picture's accessible name and
// whether the notification button shows. Only the first row offers it: the customer must be
// waiting and the setting must be off.
test.each([
  ['pending', false, 'Ikona ładowania', true],
  ['pending', true, 'Ikona ładowania', false],
  ['timeout', false, 'Ikona Błędu', false],
  ['success', false, 'Ikona sukcesu', false],
])('the status "%s" with notifications allowed: %s', (current, mayNotify, picture, offersNotifications) => {
  const onClose = jest.fn();
  const view = renderScreen(
    <TransactionStatusBase
      current={current}
      errorStates={['failure', 'timeout']}
      translations={translations}
      onClose={onClose}
    />,
    { actions: [setPermission(mayNotify)] },
  );
  // `getByRole` throws when nothing matches, so this line is an assertion of its own.
  view.getByRole('image', { name: picture });
  expect(view.queryByRole('button', { name: 'Włącz powiadomienia' }) !== null).toBe(offersNotifications);
  fireEvent.press(view.getByRole('button', { name: 'Zamknij' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('who allows notifications while waiting stays with the payment', async () => {
  const body = (
    <TransactionStatusBase
      current="pending"
      errorStates={[]}
      translations={translations}
      onClose={jest.fn()}
    />
  );
  // The device grants the permission while the app's own setting is off, so the button is there at
  // first and can vanish after one press.
  const view = renderScreen(body, { device: { pushPermission: 'granted' }, actions: [setPermission(false)] });
  fireEvent.press(view.getByRole('button', { name: 'Włącz powiadomienia' }));
  await waitFor(() => expect(view.queryByRole('button', { name: 'Włącz powiadomienia' })).toBeNull());
  view.getByText('Płatność');
});

test('a second press closes nothing that lies below', async () => {
  jest.useFakeTimers();
  const Start = () => {
    const navigation = useAppNavigation();
    return <PrimaryButton onPress={() => navigation.navigate('TodoView')}>Zamów</PrimaryButton>;
  };
  const Form = () => {
    const navigation = useAppNavigation();
    return (
      <PrimaryButton onPress={() => navigation.navigate('GenericInfoView', {} as never)}>Dalej</PrimaryButton>
    );
  };
  const Status = () => {
    const navigation = useAppNavigation();
    const onClose = () => navigation.goBack();
    return (
      <TransactionStatusBase {...{ translations, onClose }} current="failure" errorStates={['failure']} />
    );
  };
  const options = { titleKey: null };
  await openGroup(
    [
      loadedScreen('CustomerServiceInboxView', Start, options),
      loadedScreen('TodoView', Form, options),
      loadedScreen('GenericInfoView', Status, options),
    ],
    'CustomerServiceInboxView',
  );
  await press('Zamów');
  await press('Dalej');
  // If both presses counted, the stack would be back at its start, which shows "Zamów", and the
  // search for "Dalej" below would fail.
  await pressTwice('Zamknij');
  screen.getByRole('button', { name: 'Dalej' });
  jest.useRealTimers();
});
