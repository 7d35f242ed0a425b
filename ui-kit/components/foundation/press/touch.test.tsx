/*
 * Reports a made-up layout to a control and checks the `hitSlop` that follows. Each side gets half
 * of what is lacking to 48, so 24 by 16 gives 12 and 16, while 300 by 48 lacks nothing and leaves
 * it undefined.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderInTheme } from '../renderInTheme';
import { TouchableOpacity } from './TouchableOpacity';

test.each([
  ['a small mark', 24, 16, { left: 12, right: 12, top: 16, bottom: 16 }],
  ['a text link', 200, 24, { left: 0, right: 0, top: 12, bottom: 12 }],
  ['a button', 300, 48, undefined],
])('%s takes a press on at least a fingertip', (_name, width, height, hitSlop) => {
  renderInTheme(<TouchableOpacity onPress={jest.fn()} accessibilityLabel="Zamknij" />);
  const control = screen.getByRole('button', { name: 'Zamknij' });
  fireEvent(control, 'layout', { nativeEvent: { layout: { width, height } } });
  expect(control.props.hitSlop).toEqual(hitSlop);
});
