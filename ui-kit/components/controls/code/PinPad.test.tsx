/*
 * Presses the keys by their spoken labels and compares the full list of reports.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderInTheme } from '../../foundation/renderInTheme';
import { PinPad } from './PinPad';

test('the pad builds a PIN, takes no digit too many, and completes it again after a correction', () => {
  jest.useFakeTimers();
  const onPinChange = jest.fn();
  const onPinCompleted = jest.fn();
  renderInTheme(<PinPad length={3} onPinChange={onPinChange} onPinCompleted={onPinCompleted} />);
  const press = (key: string) => fireEvent.press(screen.getByRole('button', { name: key }));
  const back = 'Wyczyść ostatnią wybraną cyfrę';

  // Seven presses give six changes: going back on an empty PIN still reports an empty text, while
  // the 9 on a full one reports nothing. The corrected PIN completes a second time.
  [back, 'Cyfra 1', 'Cyfra 0', 'Cyfra 2', 'Cyfra 9', back, 'Cyfra 3'].forEach(press);

  expect(onPinChange.mock.calls).toEqual([
    ['', 3],
    ['1', 3],
    ['10', 3],
    ['102', 3],
    ['10', 3],
    ['103', 3],
  ]);
  expect(onPinCompleted.mock.calls).toEqual([['102'], ['103']]);
  jest.useRealTimers();
});
