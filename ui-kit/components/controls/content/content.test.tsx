/*
 * Checks the content controls by what a customer can press and hear. The clipboard and the
 * announcer are mocked, and fake timers carry each test past the delay of an announcement, so
 * `spoken` can list exactly what was said.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { announce } from '@/platform/accessibility';
import { copyText } from '@/platform/clipboard';

import { renderInTheme } from '../../foundation/renderInTheme';
import { CopySection } from './CopySection';
import { CountryPrefixSelector } from './CountryPrefixSelector';
import { Expandable } from './Expandable';
import { IconInformationTile } from './IconInformationTile';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(() => Promise.resolve()) }));
// The rest of the module stays real, since the drawn components may need it; only the speaking is
// replaced.
jest.mock('@/platform/accessibility', () => ({
  ...jest.requireActual('@/platform/accessibility'),
  announce: jest.fn(),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const spoken = () => jest.mocked(announce).mock.calls.map(([text]) => text);

test.each([
  ['copied', () => Promise.resolve(), ['Skopiowane']],
  ['refused', () => Promise.reject(new Error('no')), []],
])('a %s text is confirmed only when it was copied', async (_name, copy, confirmed) => {
  jest.mocked(copyText).mockImplementation(copy);
  renderInTheme(
    <CopySection
      text="12 34"
      copyText="Skopiuj"
      copyTextToast="Skopiowane"
      accessibilityLabel="Skopiuj kod"
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Skopiuj kod' }));
  // The async variant also lets promises settle: the confirmation, and the timer of its
  // announcement, come only after the clipboard write has resolved.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(copyText).toHaveBeenCalledWith('12 34');
  expect(spoken()).toEqual(confirmed);
});

test('a section speaks each time it opens', () => {
  renderInTheme(
    <Expandable accessibilityLabel="Opis" accessibilityDescriptionHint="taryfy">
      Treść
    </Expandable>,
  );
  const toggle = () => fireEvent.press(screen.getByRole('button'));
  // The space before the comma comes from the label's template, which puts one between its parts;
  // the translated state itself begins with the comma.
  expect(screen.getByRole('button')).toHaveAccessibleName(/^Rozwiń taryfy , Sekcja jest zwinięta/);
  // Three presses open, close and open again. That makes two openings, so "Opis" is expected twice
  // and nothing for the closing.
  for (let times = 0; times < 3; times++) {
    toggle();
    act(() => jest.advanceTimersByTime(1000));
  }
  expect(screen.getByText('Treść')).toBeVisible();
  expect(spoken()).toEqual(['Opis', 'Opis']);
});

// Each case must leave exactly one button, which proves that the tile stops being pressable once
// it holds an action.
test.each([
  ['as a whole', {}, /Oferta/],
  ['by its link only', { onPressTitle: 'Zobacz' }, 'Zobacz'],
  ['by its button only', { onPressTitle: 'Zobacz', buttonIcon: <Text>!</Text> }, 'Zobacz'],
])('an information tile can be pressed %s', (_name, props, name) => {
  const onPress = jest.fn();
  renderInTheme(<IconInformationTile title="Oferta" content="Nowa" onPress={onPress} {...props} />);
  const buttons = screen.getAllByRole('button');
  expect(buttons).toHaveLength(1);
  expect(buttons[0]).toHaveAccessibleName(name);
  fireEvent.press(buttons[0]!);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a form is told the prefix once', () => {
  const told = jest.fn();
  const { rerender } = renderInTheme(
    <CountryPrefixSelector variant="pl" disabled onCountrySelected={told} />,
  );
  // The new callback and the dropped `disabled` force a real redraw; an effect that followed its
  // props would tell the prefix again.
  rerender(<CountryPrefixSelector variant="pl" onCountrySelected={(prefix) => told(prefix)} />);
  expect(told.mock.calls).toEqual([['+48']]);
});
