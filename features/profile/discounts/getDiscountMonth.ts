import { formatMonth } from '@/core/format';

/** The month whose bill the discounts make smaller. */
export function getDiscountMonth() {
  const today = new Date();
  return formatMonth(new Date(today.getFullYear(), today.getMonth() + 1, 1));
}
