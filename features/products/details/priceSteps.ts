import { t } from '@/core/i18n';
import type { PriceList } from '@/core/products';

const DAYS_OF_MONTH = 30;

/** A price that holds for some time. */
export interface PriceStep {
  price: number;
  count: number;
  /** Days or months, written out. */
  unit: string;
}

const step = (price: number, unit: 'Day' | 'Month', length: number): PriceStep => {
  const count = Math.round(length);
  return { price, count, unit: t(`common:Period.Unit.${unit}`, { count }) };
};

/** Days without a unit are counted as months, unless they are less than one. */
function getDiscount({ discountPrice, discountPeriods = 0, discountPeriodsUnit: unit }: PriceList) {
  if (discountPrice === undefined || discountPeriods <= 0) return undefined;
  if (unit) return step(discountPrice, unit.toLowerCase() === 'day' ? 'Day' : 'Month', discountPeriods);
  return discountPeriods < DAYS_OF_MONTH
    ? step(discountPrice, 'Day', discountPeriods)
    : step(discountPrice, 'Month', discountPeriods / DAYS_OF_MONTH);
}

/**
 * What a product costs one after the other: in its first days, during a discount, and then every month. What the
 * operator does not tell is no step, and nothing is said without the price that stays.
 */
export function getPriceSteps(priceList?: PriceList) {
  const { basePrice, activationPrice, cycleLength } = priceList ?? {};
  if (!priceList || basePrice === undefined) return undefined;
  return {
    first: activationPrice && cycleLength ? step(activationPrice, 'Day', cycleLength) : undefined,
    discount: getDiscount(priceList),
    regularPrice: basePrice,
  };
}
