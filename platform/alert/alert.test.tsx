/*
 * Tests both kinds of alert: the browser's queue, read through its hook, and the phone's, which
 * hands over to the system's `Alert`. The queue is module state that outlives a test, so the first
 * two tests each answer all their alerts before they end. The last one stands in for `AppState`
 * and calls its listeners by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Alert, AppState, type AppStateStatus } from 'react-native';

import * as phone from './index';
import { showSystemAlert, useSystemAlert } from './index.web';

test('the newest alert stands in front, and the one behind it keeps waiting for an answer', () => {
  const { result } = renderHook(useSystemAlert);
  const shown = () =>
    result.current && [result.current.title, ...result.current.buttons.map(({ text }) => text)];
  // Looks the button up at the time of the press, so the press goes to whichever alert is in front
  // by then.
  const press = (index: number) => act(() => result.current!.press(result.current!.buttons[index]!));

  act(() => {
    // An empty list of buttons counts as none, hence the single OK expected further down.
    showSystemAlert('Błąd', undefined, []);
    showSystemAlert('Brak aktywności', 'Zostaniesz wylogowany', [
      { text: 'Anuluj', style: 'cancel' },
      { text: 'Przedłuż', onPress: () => showSystemAlert('Sesja wygasła') },
    ]);
  });
  expect(shown()).toEqual(['Brak aktywności', 'Anuluj', 'Przedłuż']);

  // Kept from before the press: its alert's id has left the queue by the second tap, which then
  // returns before `onPress` and opens nothing.
  const { press: pressAgain, buttons } = result.current!;
  press(1);
  expect(shown()).toEqual(['Sesja wygasła', 'OK']);
  // A second tap on a dialog that has gone does nothing.
  act(() => pressAgain(buttons[1]!));
  press(0);
  expect(shown()).toEqual(['Błąd', 'OK']);
  press(0);
  expect(shown()).toBeNull();
});

test('a question that is asked twice has one answer', () => {
  const { result } = renderHook(useSystemAlert);
  const onPress = jest.fn();
  act(() => {
    // The second alert has the same title and message, so it takes the place of the first.
    for (let press = 0; press < 2; press++)
      showSystemAlert('Wycofać zgodę?', undefined, [{ text: 'Tak', onPress }]);
  });
  act(() => result.current!.press(result.current!.buttons[0]!));
  expect(result.current).toBeNull();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('on a phone, what waits for the customer to come back is told then, unless it is closed before', () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => undefined } as ReturnType<typeof AppState.addEventListener>;
  });
  Object.assign(AppState, { currentState: 'background' });
  const shown = jest.spyOn(Alert, 'alert').mockImplementation();
  // Empties the list while calling it: the mocked `remove` does nothing, so an old listener would
  // otherwise run again.
  const comeBack = () => listeners.splice(0).forEach((listener) => listener('active'));

  phone.showSystemAlert('Zapisano');
  expect(shown).not.toHaveBeenCalled();
  comeBack();
  phone.showSystemAlert('Błąd');
  // The listener stays subscribed, but on the return it finds its alert gone from the waiting set
  // and shows nothing.
  phone.closeAlerts([]);
  comeBack();
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['Zapisano']);
});
