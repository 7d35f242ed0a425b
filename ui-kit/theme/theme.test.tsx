/*
 * Checks the theme from the bottom up: the conversion of single colours, then the token tables
 * against the palette, and last the provider with a system scheme that changes.
 */
import { render, screen } from '@testing-library/react-native';
import { Text, useColorScheme } from 'react-native';

import { colorValues, hexToRgbA } from './colorValues';
import { reDarkTheme, reLightTheme } from './themes';
import { ThemeProvider } from './ThemeProvider';
import { useReTheme } from './useReTheme';

// Replaces the module behind React Native's `useColorScheme`, so the test can set the scheme.
// `__esModule` makes `default` count as the module's default export.
jest.mock('react-native/Libraries/Utilities/useColorScheme', () => ({
  default: jest.fn(),
  __esModule: true,
}));

describe('translucent colours', () => {
  test.each([
    ['#00283D', 0.2, 'rgba(0,40,61,0.2)'],
    ['#abc', 0.5, 'rgba(170,187,204,0.5)'],
    ['#FFF', 1, 'rgba(255,255,255,1)'],
  ])('%s at %d', (hex, alpha, result) => expect(hexToRgbA(hex, alpha)).toBe(result));

  // `%j` prints the text as JSON, which keeps the line break in one of the names visible.
  test.each(['#FFFFFF33', '00283D', '#00283', '#00283D\n', 'transparent'])('%j is refused', (text) =>
    expect(() => hexToRgbA(text, 1)).toThrow('Bad Hex'),
  );
});

test('every role of every component has a colour of the palette in both themes', () => {
  const leaves = (tokens: object, path = ''): [string, unknown][] =>
    Object.entries(tokens).flatMap(([role, value]: [string, unknown]) =>
      typeof value === 'object' && value ? leaves(value, `${path}${role}.`) : [[path + role, value]],
    );
  // Flattens both themes into path and value, such as `RootAppView.background` and `white`.
  const [light, dark] = [reLightTheme, reDarkTheme].map(({ components }) => leaves(components));

  expect(light!.map(([path]) => path)).toEqual(dark!.map(([path]) => path));
  const strangers = [...light!, ...dark!].filter(([, value]) => !(String(value) in colorValues));
  // The opacity is the one leaf that is no colour. It appears twice, once per theme, and another
  // number in the table would have to be added here.
  expect(strangers).toEqual([
    ['Skeleton.opacity', 0.2],
    ['Skeleton.opacity', 0.2],
  ]);
});

test('the theme follows the system, also while a screen is open', () => {
  const scheme = jest.mocked(useColorScheme);
  const Background = () => <Text>{useReTheme().components.RootAppView.background}</Text>;
  // A function, so that `rerender` gets new elements; React may skip rendering when handed the
  // very same one.
  const app = () => (
    <ThemeProvider lightTheme={reLightTheme} darkTheme={reDarkTheme}>
      <Background />
    </ThemeProvider>
  );

  // A scheme that is neither light nor dark must end in the light theme.
  scheme.mockReturnValue('unspecified');
  render(app());
  expect(screen.getByText('white')).toBeVisible();
  scheme.mockReturnValue('dark');
  screen.rerender(app());
  expect(screen.getByText('darkBlue')).toBeVisible();
});
