/*
 * Writes out the price steps as short lines: first days, discount, then the lasting monthly price.
 * Steps that do not exist are left out, and without a base price nothing is rendered at all.
 */
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { PriceList } from '@/core/products';
import { Column, Typography } from '@/ui-kit';

import { getPriceSteps } from './priceSteps';

const bold = (text: string | number) => <Typography variant="bodyMedium2">{text}</Typography>;

/** What a product costs, in a few lines among others. */
export function PriceListInfo({ priceList }: { priceList: PriceList }) {
  const { t } = useTranslation('ProductActivationStatusView');
  const steps = getPriceSteps(priceList);
  if (!steps) return null;
  const { first, discount, regularPrice } = steps;
  // With no earlier step, "later" would make no sense, so the price stands alone. A base price of
  // 29.99 reads "29,99 zł" here, whereas after a discount the last line starts with "Później 29.99
  // zł".
  if (!first && !discount) {
    return <Typography variant="bodyMedium1">{formatCurrency(regularPrice)}</Typography>;
  }
  return (
    <Column>
      {first && (
        <Typography variant="bodyMedium1">
          {bold(first.price)}
          {t('Product.Info.ActivationPriceDiscount', { count: first.count })}
          {bold(first.unit)}
        </Typography>
      )}
      {discount && (
        <Typography variant="bodyMedium1">
          {discount.price}
          {t('Product.Info.Discount', { count: discount.count })}
          {bold(discount.unit)}
        </Typography>
      )}
      <Typography variant="bodyMedium1">
        {t('Product.Info.AfterDiscount', { count: regularPrice })}
        {bold(t('common:Period.Unit.Month', { count: 1 }))}
      </Typography>
    </Column>
  );
}
