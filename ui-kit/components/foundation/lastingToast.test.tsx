/*
 * Mounts the toast host with `showLastingToast` as its `onHide` and plays one story in order: a
 * kept toast gives way to an ordinary one, returns when that one hides, and stays away once it has
 * been let go.
 */
import { act, screen } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';

import { keepToast, showLastingToast } from './lastingToast';
import { renderInTheme } from './renderInTheme';
import { toastConfig } from './toastConfig';

test('a toast that is to last comes back after another, until it is let go', () => {
  jest.useFakeTimers();
  renderInTheme(<Toast config={toastConfig} onHide={showLastingToast} />);
  const run = (step: () => void) =>
    act(() => {
      step();
      // The return is queued with a timeout, so the fake clock has to tick inside `act` before the
      // screen is asked.
      jest.advanceTimersByTime(0);
    });
  const lasting = () => screen.queryByText('Brak połączenia') !== null;

  let letGo = () => {};
  run(() => {
    letGo = keepToast({ type: 'NoInternetToast', props: { label: 'Brak połączenia', onPress: jest.fn() } });
  });
  expect(lasting()).toBe(true);
  run(() => Toast.show({ type: 'TarvikToast', props: { title: 'Skopiowano', onPress: jest.fn() } }));
  expect(lasting()).toBe(false);
  run(() => Toast.hide());
  expect(lasting()).toBe(true);

  run(letGo);
  run(() => Toast.show({ type: 'TarvikToast', props: { title: 'Skopiowano', onPress: jest.fn() } }));
  run(() => Toast.hide());
  expect(lasting()).toBe(false);
  jest.useRealTimers();
});
