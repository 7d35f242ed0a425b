import { screen } from '@testing-library/react-native';

import type { PriceList } from '@/core/products';
import { renderScreen } from '@/test/renderScreen';
import { Box } from '@/ui-kit';

import { PriceListActionInfo } from './PriceListActionInfo';
import { PriceListInfo } from './PriceListInfo';
import { PriceListTile } from './PriceListTile';

const basePrice = 29.99;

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
    { discountPeriods: 7, discountPeriodsUnit: 'day', discountPrice: 9, activationPrice: 1 },
    '9.00 złprzez 7 dni, następnie29.99 zł  co 1 miesiąc',
    '1 zł przez pierwsze 7 dni9 zł przez kolejne 7 dniPóźniej 29.99 zł co miesiąc',
  ],
  [
    { discountPeriods: 90 },
    '29.99 złco 1 miesiąc',
    '0 zł przez kolejne 3 miesiącePóźniej 29.99 zł co miesiąc',
  ],
])('%j is written out', (rest, large, small) => {
  const priceList = { basePrice, ...rest };
  renderScreen(
    <>
      <Box testID="large">
        <PriceListTile priceList={priceList} />
      </Box>
      <Box testID="small">
        <PriceListInfo priceList={priceList} />
      </Box>
    </>,
  );
  expect(screen.getByTestId('large')).toHaveTextContent(large);
  expect(screen.getByTestId('small')).toHaveTextContent(small);
});

test('the first days have their price only where there is one', () => {
  renderScreen(<PriceListActionInfo priceList={{ basePrice, activationPrice: 1, cycleLength: 30 }} />);
  screen.getByText(/Pierwsze.*30 dni za 1,00 zł.*następnie/);
  screen.unmount();
  renderScreen(<PriceListActionInfo priceList={{ basePrice, activationPrice: 1, cycleLength: 0 }} />);
  expect(screen.queryByText(/Pierwsze/)).toBeNull();
});
