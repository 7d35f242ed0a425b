/*
 * Tells in one sentence what the first days cost, with the offer highlighted in the colours of the
 * information tile. It renders nothing without a first step, that is when the base price is
 * unknown or when the activation price or cycle length is missing or zero.
 */
import { formatDecimalNumber } from '@/core/format';
import { Trans } from '@/core/i18n';
import type { PriceList } from '@/core/products';
import { colorValues, Typography, useReTheme } from '@/ui-kit';

import { getPriceSteps } from './priceSteps';

/** The price of the first days, where there is one. */
export function PriceListActionInfo({ priceList }: { priceList: PriceList }) {
  // The tile's background is a colour name, so it is looked up in colorValues before it goes into
  // a raw style.
  const { background, header } = useReTheme().components.InformationTile;
  const first = getPriceSteps(priceList)?.first;
  if (!first) return null;
  const plain = <Typography variant="bodyMedium1" />;
  return (
    <Typography variant="bodyMedium1" textAlign="center">
      <Trans
        ns="ProductPriceInfoView"
        i18nKey="Tabs.Subscription.HeaderInfo"
        values={{ period: first.count, price: formatDecimalNumber(first.price) }}
        components={[
          plain,
          <Typography
            key="offer"
            variant="bodyMedium2"
            color={header.color}
            style={{ backgroundColor: colorValues[background] }}
          />,
          plain,
        ]}
      />
    </Typography>
  );
}
