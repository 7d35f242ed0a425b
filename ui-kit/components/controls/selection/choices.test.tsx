/*
 * Renders the selection controls in the theme and checks them through roles, names and states,
 * much as a screen reader meets them. Most tests pass mock handlers and compare the recorded
 * calls, so a call too many fails as well as a missing one. Nothing feeds the reported values back
 * into the props, so what is marked is what the test passed in.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderInTheme } from '../../foundation/renderInTheme';
import { CheckBox } from './CheckBox';
import { CheckboxList } from './CheckboxList';
import { RadioButton } from './RadioButton';
import { RadioGroup } from './RadioGroup';
import { SearchBar } from './SearchBar';
import { SegmentedControl } from './SegmentedControl';
import { Switch } from './Switch';
import { TileGrid } from './TileGrid';

/**
 * Gives an empty list when nothing is checked, where a `getAll` query would throw.
 */
const checked = (role: 'radio' | 'checkbox') => screen.queryAllByRole(role, { checked: true });

// The number 30 and the text "30" stand side by side to show that a group compares strictly,
// unlike the grid in the next test.
test('a group marks the option with exactly its value and ignores presses on empty ones', () => {
  const onPress = jest.fn();
  renderInTheme(
    <RadioGroup<string | number> value="30" onPress={onPress}>
      <RadioButton value={30}>
        <Text>Liczba</Text>
      </RadioButton>
      <RadioButton value="30">
        <Text>Tekst</Text>
      </RadioButton>
      <RadioButton value="">
        <Text>Nic</Text>
      </RadioButton>
    </RadioGroup>,
  );
  expect(checked('radio').map((option) => option)).toEqual([screen.getByRole('radio', { name: 'Tekst' })]);
  ['Liczba', 'Nic'].forEach((name) => fireEvent.press(screen.getByRole('radio', { name })));
  // Two presses, one call: the option drops the empty string before it reaches the group's
  // handler.
  expect(onPress.mock.calls).toEqual([[30]]);
});

// The choice is given as text while the values are numbers. 5 and 500 are there to show that the
// whole amount is compared and not a part of its digits.
test('a grid takes 50 and "50" for the same amount', () => {
  const onPress = jest.fn();
  renderInTheme(
    <TileGrid
      values={[5, 50, 500]}
      columns={2}
      active="50"
      onPress={onPress}
      renderComponent={(value) => <Text>{value}</Text>}
    />,
  );
  expect(checked('radio')).toEqual([screen.getByRole('radio', { name: 'Limit 50 zł' })]);
  fireEvent.press(screen.getByRole('radio', { name: 'Limit 500 zł' }));
  // The handler gets the value as it stands in `values`, a number here, whatever the type of
  // `active`.
  expect(onPress).toHaveBeenCalledWith(500);
});

// No values must give no rows, and 0 or NaN columns must fall back to one column, since dividing
// by them would give no usable number of rows.
test.each([
  [[], 3],
  [[1], 0],
  [[1], NaN],
])('a grid of %j in %d columns draws', (values, columns) => {
  const grid = (
    <TileGrid values={values} columns={columns} onPress={jest.fn()} renderComponent={() => null} />
  );
  renderInTheme(grid);
  // One radio for each value also shows that the boxes filling up a row are not taken for tiles.
  expect(screen.queryAllByRole('radio')).toHaveLength(values.length);
});

// After the presses the old choice must still be marked, because the props have not changed.
test('segments and switches leave the state to their owner', () => {
  const onSetIndex = jest.fn();
  const onSwitch = jest.fn();
  const items = [
    { index: 'home', translation: 'Prywatnie' },
    { index: 'work', translation: 'Firma' },
  ];
  renderInTheme(
    <>
      <SegmentedControl items={items} activeIndex="home" onSetIndex={onSetIndex} />
      <Switch value onSwitch={onSwitch} accessibilityLabel="E-faktura" />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Firma' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'E-faktura' }));
  expect(onSetIndex).toHaveBeenCalledWith('work');
  // `value` is true here, so the press asks for false.
  expect(onSwitch).toHaveBeenCalledWith(false);
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Prywatnie');
  expect(checked('checkbox')).toHaveLength(1);
});

// The words are hidden from screen readers, as the box already speaks its label, so the query has
// to include hidden elements.
test('the words beside a box tick it, too', async () => {
  const onPress = jest.fn();
  renderInTheme(
    <CheckBox checked onPress={onPress} accessibilityLabel="Regulamin">
      <Text>Akceptuję regulamin</Text>
    </CheckBox>,
  );
  await userEvent.press(screen.getByText('Akceptuję regulamin', { includeHiddenElements: true }));
  // Exactly one call: a press on the words must not count for the words and the box both. It
  // reports false because the box was ticked.
  expect(onPress.mock.calls).toEqual([[false]]);
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
});

// A disabled box has no checkbox role, so the test has to find it another way.
test('a disabled box takes no press and leaves the words to its label', async () => {
  const onPress = jest.fn();
  renderInTheme(
    <CheckBox disabled checked onPress={onPress} accessibilityLabel="Zgoda">
      <Text>Zgoda</Text>
    </CheckBox>,
  );
  expect(screen.queryByRole('checkbox')).toBeNull();
  // Several nodes of the tree can carry the same prop; the last match is the one pressed.
  await userEvent.press(screen.UNSAFE_getAllByProps({ accessibilityRole: 'none' }).at(-1)!);
  expect(onPress).not.toHaveBeenCalled();
});

// The list gets no handler of its own for selecting all, so the press has to reach the `onCheck`
// of each item.
test('selecting all checks each item when nobody else does it', () => {
  const onCheck = jest.fn();
  renderInTheme(
    <CheckboxList allowSelectAll selectAllTitle="Wszystkie" selectAllDescription="zgody">
      <CheckboxList.Item title="SMS" data={{ id: 1 }} onCheck={onCheck} />
      <Text>Nie zgoda</Text>
      <CheckboxList.Item title="E-mail" data={{ id: 2 }} onCheck={onCheck} />
    </CheckboxList>,
  );
  expect(screen.queryByText('SMS')).toBeNull(); // folded away
  // The name is the title and the description of the select-all box, joined by a space.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Wszystkie zgody' }));
  // The calls come in the order of the items, each with its own data, although the items are not
  // drawn. The plain text between them is passed over.
  expect(onCheck.mock.calls).toEqual([
    [true, { id: 1 }],
    [true, { id: 2 }],
  ]);
});

// Both callbacks write into one list, so their order can be checked and not only their arguments.
test('cancelling a search closes it, then empties the phrase', () => {
  const said: unknown[] = [];
  const say = (what: unknown) => said.push(what);
  renderInTheme(
    <SearchBar
      placeholder="Szukaj"
      actionButtonTitle="Anuluj"
      onShowSearch={say}
      onSearchPhraseChanged={say}
    />,
  );
  expect(screen.queryByText('Anuluj')).toBeNull();
  fireEvent(screen.getByLabelText('Szukaj'), 'focus');
  fireEvent.press(screen.getByRole('button', { name: 'Anuluj' }));
  expect(said).toEqual([false, '']);
  expect(screen.queryByText('Anuluj')).toBeNull();
});
