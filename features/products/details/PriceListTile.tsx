import { formatCurrency } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import type { PriceList } from '@/core/products';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Center, InformationTile, Typography, useReTheme, type TypographyProps } from '@/ui-kit';

import { getDiscountPeriod } from './discountPeriod';

/** What a product costs, at first and later. */
export function PriceListTile({ priceList }: { priceList: PriceList }) {
  const { t } = useTranslation('ProductPriceInfoView');
  const { header, content } = useReTheme().components.InformationTile;
  const { basePrice, discountPrice = 0, discountPeriods = 0 } = priceList;
  const main: TypographyProps = { variant: 'headline2', color: header.color, textAlign: 'center' };
  const more: TypographyProps = { variant: 'bodyMedium1', color: content.color, textAlign: 'center' };
  const inZloty = (price: number) => t('SuffixedPrice', { price: price.toFixed(2) }).trim();

  // Nothing is said of a price that the operator does not tell.
  if (basePrice === undefined) return null;

  const lines = () => {
    if (!discountPeriods) return <Typography {...main}>{formatCurrency(basePrice)}</Typography>;
    if (discountPrice <= 0) {
      return (
        <>
          <AccessibilityTitle {...main}>{inZloty(basePrice)}</AccessibilityTitle>
          <Typography {...more}>{t('RecurringPeriod', { periodInDays: 1 })}</Typography>
        </>
      );
    }
    const { count: discountPeriod, unit: discountPeriodUnit } = getDiscountPeriod(priceList);
    return (
      <>
        <AccessibilityTitle {...main}>{inZloty(discountPrice)}</AccessibilityTitle>
        <Typography {...more}>{t('DiscountedPeriodInfo', { discountPeriod, discountPeriodUnit })}</Typography>
        <Typography {...more}>
          <Trans
            ns="ProductPriceInfoView"
            i18nKey="SuffixedPrice.RecurringPeriod"
            values={{ price: basePrice.toFixed(2), periodInDays: 1 }}
            components={[
              <Typography key="price" {...more} variant="bodyMedium2" />,
              <Typography key="period" {...more} />,
            ]}
          />
        </Typography>
      </>
    );
  };
  return (
    <InformationTile marginBottom={0}>
      <Center importantForAccessibility="yes">{lines()}</Center>
    </InformationTile>
  );
}
