/*
 * Fires platform events at a rendered `Input` and compares what it shows, reports, hides and
 * speaks. The cases cover trimming on blur, cleaning and length limits, the two ways in which
 * editing ends, later default texts, spoken messages and secrecy. Fake timers are set around each
 * test because a message is announced with a delay; the last test goes back to real ones. The
 * field is looked up by its label each time it is used.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { cleanTypedMsisdn, digitsOf } from '@/core/format';
import { announce } from '@/platform/accessibility';

import { renderInTheme } from '../../foundation/renderInTheme';
import { Input } from './Input';

// Only `announce` is replaced, so that its calls can be counted; the field's styles still need the
// real `scaleText` and `getFontScale` of this module.
jest.mock('@/platform/accessibility', () => ({
  ...jest.requireActual('@/platform/accessibility'),
  announce: jest.fn(),
}));

const field = () => screen.getByLabelText('Imię');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['blanks around it are reported without them', ' Jan ', [' Jan ', 'Jan']],
  ['nothing around it, nothing more to report', 'Jan', ['Jan']],
  ['only blanks', '  ', ['  ', '']],
])('leaving a field: %s', (_name, typed, reported) => {
  const onChangeText = jest.fn<void, [string]>();
  renderInTheme(<Input label="Imię" onChangeText={onChangeText} />);
  fireEvent.changeText(field(), typed);
  // Editing ends three times over, but is reported once at most. For ' Jan ' the first blur
  // reports 'Jan' and remembers it, so the next two events find the same trimmed text and stay
  // silent.
  fireEvent(field(), 'blur');
  fireEvent(field(), 'endEditing');
  fireEvent(field(), 'blur');
  expect(onChangeText.mock.calls.flat()).toEqual(reported);
  expect(field()).toHaveDisplayValue(typed);
});

const phone = { clean: cleanTypedMsisdn };
/**
 * The limit counts after cleaning: '85 0505 12348' has 13 characters but 11 digits, so it replaces
 * the full number. '7890010112349' keeps 13 digits; cut to 11 it would read '78900101123', another
 * number, so the old text stays. `phone` has no limit and keeps a digit too many.
 */
const personalId = { clean: digitsOf, maxLength: 11 };

test.each([
  ['a digit too many in a phone number stands there', phone, '600001012', '6002001012', '6002001012'],
  ['so does a number behind the old one', phone, '600001012', '600001012600200101', '600001012600200101'],
  ['the country code in front of a number goes', phone, '888123456', '48888123456', '888123456'],
  ['a full PESEL takes no further digits', personalId, '90010112349', '7890010112349', '90010112349'],
  ['a full PESEL gives way to another', personalId, '90010112349', '85 0505 12348', '85050512348'],
])('%s', (_name, kind, full, typed, shown) => {
  renderInTheme(<Input label="Imię" {...kind} />);
  for (const text of [full, typed]) fireEvent.changeText(field(), text);
  expect(field()).toHaveDisplayValue(shown);
});

test('an own end of editing takes the place of the trimmed report', () => {
  const onChangeText = jest.fn();
  const onEndEditing = jest.fn();
  renderInTheme(<Input label="Imię" onChangeText={onChangeText} onEndEditing={onEndEditing} />);
  fireEvent.changeText(field(), ' Jan');
  fireEvent(field(), 'blur', { nativeEvent: { target: 1 } }); // a phone: the end of editing is an event of its own
  expect(onEndEditing).not.toHaveBeenCalled();
  fireEvent(field(), 'blur', { nativeEvent: { text: ' Jan' } }); // a browser
  expect(onEndEditing).toHaveBeenCalledTimes(1);
  // The one call is the typed ' Jan'. With an `onEndEditing` of its own, the field leaves trimming
  // to the owner.
  expect(onChangeText).toHaveBeenCalledTimes(1);
});

test('a later default text replaces what was typed; the echo of a report does not', () => {
  const { rerender } = renderInTheme(<Input label="Imię" defaultValue="Jan" />);
  fireEvent.changeText(field(), 'Jan ');
  fireEvent(field(), 'blur');
  rerender(<Input label="Imię" defaultValue="Jan " />);
  rerender(<Input label="Imię" defaultValue="Jan" />);
  expect(field()).toHaveDisplayValue('Jan ');
  rerender(<Input label="Imię" defaultValue="Anna" />);
  expect(field()).toHaveDisplayValue('Anna');
  // A default text that is withdrawn is not a new one, so the field is not emptied.
  rerender(<Input label="Imię" />);
  expect(field()).toHaveDisplayValue('Anna');
});

test('a message is the hint of its field and is spoken when the field turns invalid, not when its text changes', () => {
  const { rerender } = renderInTheme(<Input label="Imię" invalid invalidMessage="Za krótkie" />);
  expect(field().props.accessibilityHint).toBe('Za krótkie');
  act(() => jest.advanceTimersByTime(1000));
  // `invalid` stays true, so the effect that speaks does not run again.
  rerender(<Input label="Imię" invalid invalidMessage="Za długie" />);
  act(() => jest.advanceTimersByTime(1000));
  rerender(<Input label="Imię" invalidMessage="Za długie" />);
  expect(screen.queryByText('Za długie')).toBeNull();
  // An element has no string to speak or to give as a hint.
  rerender(<Input label="Imię" invalid invalidMessage={<Text>Element</Text>} />);
  expect(field().props.accessibilityHint).toBeUndefined();
  act(() => jest.advanceTimersByTime(1000));
  expect(jest.mocked(announce).mock.calls).toEqual([['Za krótkie', { queue: true }]]);
});

test('a secret text can be shown, and is hidden again when the field turns secret', async () => {
  jest.useRealTimers();
  const { rerender } = renderInTheme(<Input label="Imię" secret />);
  expect(field().props.secureTextEntry).toBe(true);
  await userEvent.press(screen.getByRole('button', { name: 'Pokaż zawartość pola' }));
  expect(field().props.secureTextEntry).toBe(false);
  // Losing `secret` discards the choice to show the text, so the next secret field starts hidden.
  rerender(<Input label="Imię" />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<Input label="Imię" secret />);
  expect(field().props.secureTextEntry).toBe(true);
});
