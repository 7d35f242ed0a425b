/*
 * Shows the price in large type inside an information tile, with the discount first where there is
 * one. It takes the steps from getPriceSteps but leaves out the price of the first days, which
 * PriceListActionInfo writes. The layout depends on both the raw discountPeriods and the computed
 * discount.
 */
import { formatCurrency } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import type { PriceList } from '@/core/products';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Center, InformationTile, Typography, useReTheme, type TypographyProps } from '@/ui-kit';

import { getPriceSteps } from './priceSteps';

/** What a product costs, at first and later. */
export function PriceListTile({ priceList }: { priceList: PriceList }) {
  const { t } = useTranslation('ProductPriceInfoView');
  const { header, content } = useReTheme().components.InformationTile;
  const steps = getPriceSteps(priceList);
  const main: TypographyProps = { variant: 'headline2', color: header.color, textAlign: 'center' };
  const more: TypographyProps = { variant: 'bodyMedium1', color: content.color, textAlign: 'center' };
  // Two decimals with a point, whatever the locale: 9 becomes "9.00". The trim drops blanks that
  // the translation leaves at its ends.
  const inZloty = (price: number) => t('SuffixedPrice', { price: price.toFixed(2) }).trim();

  // The return comes after the hooks, since React needs them to run in the same order on every
  // render.
  if (!steps) return null;
  const { discount, regularPrice } = steps;

  const lines = () => {
    // Missing and zero periods both end here, even if a discount price is given.
    if (!priceList.discountPeriods) return <Typography {...main}>{formatCurrency(regularPrice)}</Typography>;
    if (!discount) {
      return (
        <>
          <AccessibilityTitle {...main}>{inZloty(regularPrice)}</AccessibilityTitle>
          <Typography {...more}>{t('RecurringPeriod', { periodInDays: 1 })}</Typography>
        </>
      );
    }
    // For 45 days at 9 without a unit, 45 / 30 = 1.5 rounds to 2, so this reads "9.00 zł" for 2
    // months and then 29.99 each month.
    return (
      <>
        <AccessibilityTitle {...main}>{inZloty(discount.price)}</AccessibilityTitle>
        <Typography {...more}>
          {t('DiscountedPeriodInfo', { discountPeriod: discount.count, discountPeriodUnit: discount.unit })}
        </Typography>
        <Typography {...more}>
          <Trans
            ns="ProductPriceInfoView"
            i18nKey="SuffixedPrice.RecurringPeriod"
            values={{ price: regularPrice.toFixed(2), periodInDays: 1 }}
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
