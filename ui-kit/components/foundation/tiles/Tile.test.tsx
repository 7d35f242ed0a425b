/*
 * Checks which of its children a tile draws, and where tiles and groups put their lines.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderInTheme } from '../renderInTheme';
import { Separator } from './Separator';
import { Tile } from './Tile';

/**
 * A line has neither text nor role to be found by, so it is counted by its component type.
 */
const lines = () => screen.UNSAFE_queryAllByType(Separator).length;

// The body comes before the header here, beside loose text and a second header: the tile must
// choose by type and set its own order.
test('a tile draws its first header and body, and a line between them', () => {
  const onPress = jest.fn();
  renderInTheme(
    <Tile>
      <Text>Luźny tekst</Text>
      <Tile.Body>
        <Text>Treść</Text>
      </Tile.Body>
      <Tile.Header onPress={onPress}>
        <Text>Nagłówek</Text>
      </Tile.Header>
      <Tile.Header>
        <Text>Drugi nagłówek</Text>
      </Tile.Header>
    </Tile>,
  );
  expect(screen.root).toHaveTextContent('NagłówekTreść');
  expect(lines()).toBe(1);
  fireEvent.press(screen.getByRole('button', { name: 'Nagłówek' }));
  // The handler must get no argument: the press event stays inside the header.
  expect(onPress).toHaveBeenCalledWith();
});

// An absent row draws no line after itself but still counts as a place. So 'b' before an absent
// last row keeps its line, which makes two, and an absent middle row leaves only the one after
// 'a'.
test.each([
  ['three rows', ['a', 'b', 'c'], {}, 2],
  ['an absent last row', ['a', 'b', null], {}, 2],
  ['an absent middle row', ['a', false, 'c'], {}, 1],
  ['no lines wanted', ['a', 'b'], { skipSeparator: true }, 0],
  ['a single row', ['a'], {}, 0],
])('lines in a group: %s', (_name, rows, props, count) => {
  renderInTheme(
    <Tile.Group {...props}>
      {rows.map((row) => (row ? <Text key={String(row)}>{row}</Text> : null))}
    </Tile.Group>,
  );
  expect(lines()).toBe(count);
});
