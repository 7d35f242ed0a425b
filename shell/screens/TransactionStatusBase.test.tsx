import { fireEvent, waitFor } from '@testing-library/react-native';

import { setPermission } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';

import { TransactionStatusBase } from './TransactionStatusBase';

const translations = { title: 'Płatność', description: 'Opis' };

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
  const view = renderScreen(body, { device: { pushPermission: 'granted' }, actions: [setPermission(false)] });
  fireEvent.press(view.getByRole('button', { name: 'Włącz powiadomienia' }));
  await waitFor(() => expect(view.queryByRole('button', { name: 'Włącz powiadomienia' })).toBeNull());
  view.getByText('Płatność');
});
