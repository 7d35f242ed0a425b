/*
 * Drives the code entry as a user would, by text, focus and the submit key, and looks at what the
 * boxes show and what is handed over. The cases cover typing, pasting, refusals, a new code after
 * a checked one, and the size of the boxes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { device } from '@/platform/simulatedDevice';

import { renderInTheme } from '../../foundation/renderInTheme';
import { MultiInput } from './MultiInput';

/**
 * Looks the boxes up anew at each call, so the values read are those of the latest render.
 */
const boxes = () => screen.getAllByLabelText(/Wpisz cyfrę kodu/);
const shown = () => boxes().map((box) => box.props.value as string);

test('digits typed one by one are handed over with the last of them', () => {
  const onSubmit = jest.fn();
  renderInTheme(<MultiInput inputs={4} onSubmit={onSubmit} />);
  ['1', '2', '3', '4'].forEach((digit, index) => {
    // Stands before the change, so it proves that the first three digits alone hand over nothing.
    expect(onSubmit).not.toHaveBeenCalled();
    fireEvent.changeText(boxes()[index]!, digit);
  });
  expect(onSubmit.mock.calls).toEqual([['1234']]);
});

test('a code that comes at once fills all boxes and is handed over once', () => {
  const onSubmit = jest.fn();
  renderInTheme(<MultiInput inputs={4} onSubmit={onSubmit} />);
  // The blanks count for nothing: four digits are left for four boxes.
  fireEvent.changeText(boxes()[0]!, ' 12 34 ');
  expect(shown()).toEqual(['1', '2', '3', '4']);
  expect(onSubmit.mock.calls).toEqual([['1234']]);
});

test('the submit key hands over a full code only', () => {
  const onSubmit = jest.fn();
  renderInTheme(<MultiInput inputs={2} onSubmit={onSubmit} />);
  // Filled from the back: with box 0 still empty, the submit key must do nothing.
  fireEvent.changeText(boxes()[1]!, '2');
  fireEvent(boxes()[1]!, 'submitEditing');
  expect(onSubmit).not.toHaveBeenCalled();
  fireEvent.changeText(boxes()[0]!, '1');
  fireEvent(boxes()[0]!, 'submitEditing');
  expect(onSubmit.mock.calls).toEqual([['12']]);
});

test('a refusal disappears when a box gets the focus and comes back with the next refusal', () => {
  const entry = (invalid: boolean) => (
    <MultiInput inputs={4} invalid={invalid} invalidMessage="Zły kod" onSubmit={jest.fn()} />
  );
  const { rerender } = renderInTheme(entry(true));
  expect(boxes()[0]!.props.accessibilityHint).toBe('Zły kod');
  fireEvent(boxes()[2]!, 'focus');
  expect(screen.queryByText('Zły kod')).toBeNull();
  // The message returns only when the prop changes, so it has to be false once before it can be
  // true again.
  rerender(entry(false));
  rerender(entry(true));
  expect(screen.getByText('Zły kod')).toBeVisible();
});

test.each(['-', '.', ' '])('only digits count, not "%s"', (key) => {
  const onSubmit = jest.fn();
  renderInTheme(<MultiInput inputs={4} onSubmit={onSubmit} />);
  fireEvent.changeText(boxes()[0]!, '123');
  fireEvent.changeText(boxes()[3]!, key);
  // The text holds the old digit and the new key, as a box does when one types beside its digit;
  // the 3 must stay.
  fireEvent.changeText(boxes()[2]!, `3${key}`);
  expect(shown()).toEqual(['1', '2', '3', '']);
  expect(onSubmit).not.toHaveBeenCalled();
});

test.each([
  // typed before, while it is checked, after it, the box with the focus
  ['refused', '1234', {}, { invalid: true }, 3],
  ['without an answer', '1234', { disabled: true }, {}, 1],
  ['from a text message, over half a typed one', '12', { disabled: true }, { invalid: true }, 2],
])(
  'a checked code leaves its boxes, and the next begins in the first: %s',
  (_name, typed, during, after, box) => {
    const onSubmit = jest.fn();
    const entry = (state: { disabled?: boolean; invalid?: boolean }) => (
      <MultiInput inputs={4} onSubmit={onSubmit} {...state} />
    );
    const { rerender } = renderInTheme(entry({}));
    fireEvent.changeText(boxes()[0]!, typed);
    // Forgets the hand-over of the first code, so that the last check would catch the old code
    // being sent again by the submit key.
    onSubmit.mockClear();
    rerender(entry(during));
    rerender(entry(after));
    fireEvent(boxes()[box]!, 'submitEditing');
    // The digit goes into a later box on purpose: after a check it must land in the first and
    // clear the rest.
    fireEvent.changeText(boxes()[box]!, '5');
    expect(shown()).toEqual(['5', '', '', '']);
    ['6', '7', '8'].forEach((digit, index) => fireEvent.changeText(boxes()[index + 1]!, digit));
    expect(onSubmit.mock.calls).toEqual([['5678']]);
  },
);

// Four boxes in 200 leave (200 - 3 * 12) / 4 = 41. Six in 328 leave 44.67, rounded down to 44,
// although double letters would allow 72.
test.each([
  ['300 wide', 300, 4, 1, 48],
  ['narrow', 200, 4, 1, 41],
  ['in large letters', 328, 6, 2, 44],
])('the boxes fit in one line: %s', (_name, width, inputs, fontScale, size) => {
  // The simulated device is shared with the other tests, hence the reset to 1 at the end.
  device.fontScale = fontScale;
  renderInTheme(<MultiInput inputs={inputs} onSubmit={jest.fn()} testID="entry" />);
  act(() => {
    fireEvent(screen.getByTestId('entry'), 'layout', { nativeEvent: { layout: { width } } });
  });
  expect(boxes()[0]).toHaveStyle({ width: size, height: size });
  device.fontScale = 1;
});
