import { formatCurrency, formatDayFullMonthYear } from '@/core/format';

/** What the operator does not tell. */
const UNKNOWN = '-';

export const dateText = (date?: string) => (date ? formatDayFullMonthYear(date) : UNKNOWN);
export const amountText = (amount?: string) => (amount ? formatCurrency(amount) : '') || UNKNOWN;
