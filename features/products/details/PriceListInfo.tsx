import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { PriceList } from '@/core/products';
import { Column, Typography } from '@/ui-kit';

import { getDiscountPeriod } from './discountPeriod';

const bold = (text: string | number) => <Typography variant="bodyMedium2">{text}</Typography>;

/** What a product costs, in a few lines among others. */
export function PriceListInfo({ priceList }: { priceList: PriceList }) {
  const { t } = useTranslation('ProductActivationStatusView');
  const { basePrice, activationPrice, discountPrice = 0, discountPeriods = 0 } = priceList;
  if (!discountPeriods) return <Typography variant="bodyMedium1">{formatCurrency(basePrice)}</Typography>;

  const { count, unit } = getDiscountPeriod(priceList);
  return (
    <Column>
      {activationPrice ? (
        <Typography variant="bodyMedium1">
          {bold(activationPrice)}
          {t('Product.Info.ActivationPriceDiscount', { count })}
          {bold(unit)}
        </Typography>
      ) : null}
      <Typography variant="bodyMedium1">
        {discountPrice}
        {t('Product.Info.Discount', { count })}
        {bold(unit)}
      </Typography>
      <Typography variant="bodyMedium1">
        {t('Product.Info.AfterDiscount', { count: basePrice })}
        {bold(t('common:Period.Unit.Month', { count: 1 }))}
      </Typography>
    </Column>
  );
}
