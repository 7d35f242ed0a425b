/*
 * Presses, focuses and inspects the controls of the kit in the light theme. The tests hold the
 * order of what a press sets off, the states told to a screen reader, the element that a ref
 * reaches, and the coming and going of the focus ring.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Keyboard, Text, View } from 'react-native';

import { PrimaryButton } from './Button';
import { LinkButton } from './LinkButton';
import { PressableBox } from './Pressable';
import { renderInTheme } from '../renderInTheme';
import { TouchableOpacity } from './TouchableOpacity';

test('a press closes the keyboard, then acts once', () => {
  const steps: string[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void steps.push('keyboard'));
  renderInTheme(<PrimaryButton onPress={() => steps.push('action')}>Zapłać {20} zł</PrimaryButton>);
  // The children are three pieces, a text, the number 20 and another text. The name matches only
  // if the button joins them to one label.
  fireEvent.press(screen.getByRole('button', { name: 'Zapłać 20 zł' }));
  expect(steps).toEqual(['keyboard', 'action']);
});

// Loading goes before disabled: 'both' expects the same state as 'loading', as the button returns
// its skeleton before it looks at `disabled`.
test.each([
  ['disabled', { disabled: true }, { disabled: true }],
  ['loading', { isLoading: true }, { disabled: true, busy: true }],
  ['both', { isLoading: true, disabled: true }, { disabled: true, busy: true }],
])('while %s it keeps its name, says so and does nothing', async (_name, state, told) => {
  const onPress = jest.fn();
  renderInTheme(
    <PrimaryButton {...state} onPress={onPress}>
      Zapłać
    </PrimaryButton>,
  );
  const button = screen.getByRole('button', { name: 'Zapłać' });
  expect(button).toHaveProp('accessibilityState', told);
  await userEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
});

test('a screen can find the element that is pressed', () => {
  const ref = createRef<View>();
  renderInTheme(
    <PrimaryButton ref={ref} accessibilityLabel="Zapłać fakturę">
      <Text>Zapłać</Text>
    </PrimaryButton>,
  );
  // The label sits on the touchable and not on the box around it, so finding it here proves which
  // of the two the ref reaches.
  expect(ref.current?.props.accessibilityLabel).toBe('Zapłać fakturę');
});

test('a control that does nothing is no stop for keyboard or screen reader', () => {
  renderInTheme(<LinkButton hideIcon>Regulamin</LinkButton>);
  // A query by role passes over elements that are not accessible, so this one is looked up by its
  // component.
  const link = screen.UNSAFE_getByType(TouchableOpacity).findByType(View);
  expect(link.props).toMatchObject({ accessible: false, focusable: false, accessibilityRole: 'button' });
});

test('the ring shows while the keyboard is on a control', () => {
  renderInTheme(
    <PressableBox onPress={jest.fn()} accessibilityRole="link">
      <Text>Numer</Text>
    </PressableBox>,
  );
  const link = screen.getByRole('link', { name: 'Numer' });
  const children = () => link.children.length;
  // The ring has no text or role to ask for, so the children are counted: focus adds one and blur
  // takes it away.
  const before = children();
  fireEvent(link, 'focus', {});
  expect(children()).toBe(before + 1);
  fireEvent(link, 'blur', {});
  expect(children()).toBe(before);
});
