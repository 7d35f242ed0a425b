/*
 * Checks how the same price list reads in both of its forms. Each row adds fields to a base price;
 * the large form joins the sentence about the first days with the tile, and the small one is the
 * list of short lines.
 */
import { screen } from '@testing-library/react-native';

import type { PriceList } from '@/core/products';
import { renderScreen } from '@/test/renderScreen';
import { Box } from '@/ui-kit';

import { PriceListActionInfo } from './PriceListActionInfo';
import { PriceListInfo } from './PriceListInfo';
import { PriceListTile } from './PriceListTile';

const basePrice = 29.99;

// The rows cover the limits of the step rules. Without a unit, 90 days become 3 months and 45
// become 2, as 1.5 is rounded up, while 14 stay days because they are under 30. Zero periods or a
// zero cycle length give no step. Periods without a price give no discount either, yet the large
// form then still adds "co 1 miesiąc".
test.each<[Partial<PriceList>, large: string, small: string]>([
  [{}, '29,99 zł', '29,99 zł'],
  [{ discountPeriods: 0, discountPrice: 5 }, '29,99 zł', '29,99 zł'],
  [
    { discountPeriods: 90, discountPrice: 19.99 },
    '19.99 złprzez 3 miesiące, następnie29.99 zł  co 1 miesiąc',
    '19.99 zł przez kolejne 3 miesiącePóźniej 29.99 zł co miesiąc',
  ],
  [
    { discountPeriods: 45, discountPrice: 9 },
    '9.00 złprzez 2 miesiące, następnie29.99 zł  co 1 miesiąc',
    '9 zł przez kolejne 2 miesiącePóźniej 29.99 zł co miesiąc',
  ],
  [
    { discountPeriods: 1, discountPeriodsUnit: 'month', discountPrice: 9 },
    '9.00 złprzez 1 miesiąc, następnie29.99 zł  co 1 miesiąc',
    '9 zł przez kolejny miesiącPóźniej 29.99 zł co miesiąc',
  ],
  [
    { discountPeriods: 7, discountPeriodsUnit: 'day', discountPrice: 9, activationPrice: 1, cycleLength: 30 },
    'Pierwsze  30 dni za 1,00 zł,  następnie9.00 złprzez 7 dni, następnie29.99 zł  co 1 miesiąc',
    '1 zł przez pierwsze 30 dni9 zł przez kolejne 7 dniPóźniej 29.99 zł co miesiąc',
  ],
  [
    { discountPeriods: 14, discountPrice: 9 },
    '9.00 złprzez 14 dni, następnie29.99 zł  co 1 miesiąc',
    '9 zł przez kolejne 14 dniPóźniej 29.99 zł co miesiąc',
  ],
  [
    { activationPrice: 1, cycleLength: 30 },
    'Pierwsze  30 dni za 1,00 zł,  następnie29,99 zł',
    '1 zł przez pierwsze 30 dniPóźniej 29.99 zł co miesiąc',
  ],
  [{ activationPrice: 1, cycleLength: 0 }, '29,99 zł', '29,99 zł'],
  [{ discountPeriods: 90 }, '29.99 złco 1 miesiąc', '29,99 zł'],
  [{ basePrice: undefined, activationPrice: 1, cycleLength: 30 }, '', ''],
])('%j is written out', (rest, large, small) => {
  // The row is spread last so that it can override the base price: an explicit undefined removes
  // it, and both forms must then be empty.
  const priceList = { basePrice, ...rest };
  renderScreen(
    <>
      <Box testID="large">
        <PriceListActionInfo priceList={priceList} />
        <PriceListTile priceList={priceList} />
      </Box>
      <Box testID="small">
        <PriceListInfo priceList={priceList} />
      </Box>
    </>,
  );
  // Text content joins nested texts without a separator, which is why "zł" and "przez" touch in
  // the large form.
  expect(screen.getByTestId('large')).toHaveTextContent(large);
  expect(screen.getByTestId('small')).toHaveTextContent(small);
});
