import { t } from '@/core/i18n';
import type { PriceList } from '@/core/products';

const DAYS_OF_MONTH = 30;

/** How long the discount lasts, as a number and its unit. Days without a unit are counted as months. */
export function getDiscountPeriod({ discountPeriods = 0, discountPeriodsUnit: unit }: PriceList) {
  const count = Math.round(unit ? discountPeriods : discountPeriods / DAYS_OF_MONTH);
  return {
    count,
    unit: t(unit?.toLowerCase() === 'day' ? 'common:Period.Unit.Day' : 'common:Period.Unit.Month', { count }),
  };
}
