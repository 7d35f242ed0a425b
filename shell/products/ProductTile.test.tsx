/*
 * Renders the product tile and its icon under a frozen clock, and checks the Polish text that a
 * product's state and price give and which products share a drawing. Both tables lay partial
 * products over the one base product built by `product`, so a row names only what differs from an
 * active package. Icons are compared by the SVG path data they draw, so the tests need not know
 * which icon component was chosen.
 */
import { screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';

import type { Product } from '@/core/products';
import { renderScreen } from '@/test/renderScreen';

import { ProductTile } from './ProductTile';
import { ProductTileIcon } from './ProductTileIcon';

// The hook reads the present time itself, so the clock must stand still for `ending` to give exact
// distances. Real timers come back after each test.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00') }));
afterEach(() => jest.useRealTimers());

const product = (rest: Partial<Product>): Product => ({
  productId: 'NET',
  type: 'package',
  name: 'Internet',
  status: 'active',
  ...rest,
});
const next = (nextBillingPeriodStatus: string, nextBillingPeriodStatusDate?: string) => ({
  nextBillingPeriodStatus,
  nextBillingPeriodStatusDate,
});

// A failed payment replaces the renewal line, but not when deactivation is already pending. A
// missing or unreadable date leaves no line instead of half a sentence.
test.each<[Partial<Product>, text: string]>([
  [next('renew', '2026-04-01'), 'Odnawia się 1 kwietnia'],
  [next('expire', '2026-04-01'), 'Wygasa 1 kwietnia'],
  [next('renew'), ''],
  [next('expire', 'wkrótce'), ''],
  [next('pending_deactivation'), 'Oczekuje na wyłączenie'],
  [
    { ...next('pending_activation'), status: 'pending_activation', activationDate: '2026-03-12' },
    'Aktywacja 12 marca',
  ],
  [{ ...next('pending_activation'), status: 'pending_activation' }, 'Oczekuje na włączenie'],
  [{ ...next('renew', '2026-04-01'), status: 'grace_period' }, 'Płatność nieudana'],
  [{ ...next('pending_deactivation'), status: 'grace_period' }, 'Oczekuje na wyłączenie'],
  [{ price: 29.9 }, '29,90 zł'],
  [{ price: 0 }, ''],
])('%j reads "%s"', (rest, text) => {
  renderScreen(<ProductTile product={product(rest)} />);
  expect(screen.getByRole('button')).toHaveTextContent(`Internet${text}`);
});

/**
 * Fractions of an hour matter here, because the hook counts whole hours: 72.9 is cut to 72 and is
 * within the limit, 73.1 to 73 and is beyond it. A negative number gives a date already past.
 */
const ending = (hours: number): Partial<Product> => ({
  cycleType: 'one-off',
  nextBillingPeriodStatusDate: new Date(Date.now() + hours * 3_600_000).toISOString(),
});
const kinds = (...types: string[]) => ({ categories: types.map((productType) => ({ productType })) });

// Products are given as functions, so that `ending` reads the clock while the test runs. Built
// with the table, they would be dated before `beforeEach` sets the time.
test.each<[string, () => Partial<Product>, like: () => Partial<Product>, isAlike: boolean]>([
  ['one that ends within three days', () => ending(72.9), () => ending(-5), true],
  ['one that ends later', () => ending(73.1), () => ending(72.9), false],
  ['one whose payment failed', () => ({ ...ending(1), status: 'grace_period' }), () => ending(1), false],
  ['one of two kinds', () => kinds('voice', 'data'), () => kinds('roaming', 'other'), true],
  ['roaming', () => kinds('roaming'), () => kinds('data'), true],
  ['one of an unknown kind', () => kinds('rakieta'), () => ({}), true],
])('the sign of %s', (_name, one, other, isAlike) => {
  const draw = (rest: Partial<Product>) => {
    const { UNSAFE_getAllByType, unmount } = renderScreen(<ProductTileIcon product={product(rest)} />);
    const drawing = UNSAFE_getAllByType(Path).map(({ props }) => props.d as string);
    unmount();
    return drawing.join();
  };
  expect(draw(one()) === draw(other())).toBe(isAlike);
});
