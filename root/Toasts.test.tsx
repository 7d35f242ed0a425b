/*
 * Checks that a confirmation and a lasting toast live apart: closing the one, by its button or by
 * a logout, must leave the other in place until its own function removes it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { logIn, logout, store } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';
import { confirmDone, keepToast, toastConfig, Typography } from '@/ui-kit';

import { Toasts } from './Toasts';

// With fake timers, no timeout can end the confirmation by itself.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['the customer closes it', () => fireEvent.press(screen.getByRole('button', { name: 'Zamknij' }))],
  ['the session ends', () => store.dispatch(logout())],
])('what was done is confirmed once, beside a lost connection, until %s', (_name, end) => {
  // The session has to start logged in, or the logout would change nothing that Toasts watches.
  renderScreen(
    <Toasts>
      <Typography>Ekran</Typography>
    </Toasts>,
    { actions: [logIn()] },
  );
  const offline = toastConfig.NoInternetToast({ props: { label: 'Brak internetu' }, isVisible: true });
  let reconnect = () => {};
  act(() => {
    reconnect = keepToast(offline);
    confirmDone('Skopiowane');
    confirmDone('Skopiowane');
  });
  // getByText throws on two matches, so this also proves that the second call added no second
  // message.
  screen.getByText('Skopiowane');
  screen.getByText('Brak internetu');
  act(() => void end());
  expect(screen.queryByText('Skopiowane')).toBeNull();
  screen.getByText('Brak internetu');
  act(reconnect);
  expect(screen.queryByText('Brak internetu')).toBeNull();
});
