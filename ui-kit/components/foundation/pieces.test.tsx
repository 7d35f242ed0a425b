/*
 * Draws small parts of the kit in the light theme and checks what comes out: styles, joined text,
 * labels, or nothing at all. Tables of cases hold the limits of the progress bar and the forms of
 * list markup.
 */
import { screen } from '@testing-library/react-native';
import { Dimensions, Text, View } from 'react-native';

import { Logo } from './Logo';
import { ParseableUnorderedList } from './text/ParseableUnorderedList';
import { ParsedList } from './text/ParsedList';
import { ProductsSection } from './tiles/ProductsSection';
import { ProgressBar } from './waiting/ProgressBar';
import { renderInTheme } from './renderInTheme';
import { SkeletonBanners } from './waiting/composedSkeletons';
import { Table } from './text/Table';
import { toastConfig } from './toasts/toastConfig';
import { UnorderedList } from './text/UnorderedList';

/**
 * `toJSON` gives null when nothing is drawn. The fallback makes that an empty string, which is
 * written out as two quotes.
 */
const shown = () => JSON.stringify(screen.toJSON() ?? '');

// The rows sit at the limits: 150 is cut to 100%, while -5, NaN (0 / 0) and a missing value count
// as 0. The right end is round at 3 but not yet at 2, and 0.5 is drawn 6 high instead of 12.
test.each([
  [150, '100%', 12, 6],
  [3, '3%', 12, 6],
  [2, '2%', 12, 0],
  [0.5, '0.5%', 6, 0],
  [-5, '0%', 0, 0],
  [0 / 0, '0%', 0, 0],
  [undefined, '0%', 0, 0],
])('a progress of %s', (value, width, height, borderTopRightRadius) => {
  renderInTheme(<ProgressBar value={value} />);
  // The fill is found as the last `View` in the tree, so a view drawn after it would be checked in
  // its place.
  const [fill] = screen.UNSAFE_getAllByType(View).slice(-1);
  expect(fill!.props.style).toMatchObject({ width, height, borderTopRightRadius });
});

test('a list has an item for each text that is there', () => {
  renderInTheme(
    <UnorderedList>
      {'Jeden'}
      {null}
      {'Dwa'}
      <Text>Trzy</Text>
    </UnorderedList>,
  );
  expect(screen.root).toHaveTextContent('•Jeden•Dwa•Trzy');
});

// Text without `<li>` becomes a single item, and a tag left open still gives its text. What stands
// in `<b>` is kept, what stands in `<i>` is dropped with its tag, and a lone `<` stays as it is.
test.each([
  ['<li>Jeden</li><li>Dwa <b>grube</b> słowa</li>', '•Jeden•Dwa grube słowa'],
  ['Bez znaczników', '•Bez znaczników'],
  ['<li>Ma <i>pochyłe</i>słowa', '•Ma słowa'],
  ['<li>Nie <b>zamknięte', '•Nie zamknięte'],
  ['5 < 6 &amp; 7', '•5 < 6 & 7'],
])('the list written as %j', (text, result) => {
  renderInTheme(<ParsedList text={text} />);
  expect(screen.root).toHaveTextContent(result);
});

test('what is empty draws nothing', () => {
  const title = () => <Text>Tytuł</Text>;
  // The table is given a title and a header, so it has to hold these back as well when it has no
  // items.
  renderInTheme(
    <>
      <ParseableUnorderedList text="" />
      <Table<string> items={[]} TitleComponent={title} HeaderComponent={title} RowComponent={title} />
    </>,
  );
  expect(shown()).toBe('""');
});

test('a section shows its title with its products, and what to do when there are none', () => {
  const section = { title: 'Produkty', renderProduct: (name: string) => <Text>{name}</Text> };
  const { rerender } = renderInTheme(<ProductsSection {...section} products={['Internet']} />);
  expect(screen.root).toHaveTextContent('ProduktyInternet');
  rerender(<ProductsSection {...section} products={[]} emptyProductsComponent={<Text>Dodaj numer</Text>} />);
  expect(screen.root).toHaveTextContent('Dodaj numer');
  rerender(<ProductsSection {...section} products={['Internet']} isLoading />);
  expect(screen.root).toHaveTextContent('Produkty');
});

test('a logo has a name unless it only decorates', () => {
  renderInTheme(
    <>
      <Logo />
      <Logo variant="no-copy-sevraBox" />
      <Logo variant="horizontal" skipAccessible />
    </>,
  );
  expect(screen.getAllByLabelText(/Logo/).map(({ props }) => props.accessibilityLabel as string)).toEqual([
    'Logo Tarvik',
    'Logo SevraBox',
  ]);
});

test('toasts and skeletons keep a positive size on the narrowest window', () => {
  const scaled = { fontScale: 1, scale: 1, height: 100 };
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...scaled, width: 64 });
  renderInTheme(toastConfig.NoInternetToast({ props: { label: 'Brak internetu' }, isVisible: true }));
  expect(screen.root).toHaveStyle({ width: 33 });
  // The props carry no `onPress`, so the toast must not offer a button.
  expect(screen.queryByRole('button')).toBeNull();
  renderInTheme(<SkeletonBanners />);
  // Looks through the whole written tree for a width or height that starts with a minus sign, so
  // one negative size anywhere fails the test.
  expect(shown()).not.toMatch(/"(width|height)":-/);
});
