import { calculateDaysPassed, formatDayFullMonthYear, hasPassed, isInvalidDate } from '@/core/format';
import { t } from '@/core/i18n';

/** So many days are counted; what lies further ahead has a date. */
const COUNTED_DAYS = 5;

/** Until when an account is valid, and whether that is over or nearly so. */
export function getValidity(expiryDate = '') {
  const date = formatDayFullMonthYear(expiryDate);
  if (isInvalidDate(date)) return undefined;
  const until = (end: string) => t('PaymentsView:ValidityTime') + end;

  if (hasPassed(expiryDate)) return { text: until(date), isUrgent: true };
  const days = -calculateDaysPassed(expiryDate);
  if (days <= 1) return { text: t('PaymentsView:OneDay'), isUrgent: true };
  return { text: until(days <= COUNTED_DAYS ? `${days} ${t('PaymentsView:Days')}` : date), isUrgent: false };
}
