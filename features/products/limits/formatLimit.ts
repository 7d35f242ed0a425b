import { formatCurrency, formatCurrencyInteger } from '@/core/format';

/** Most customers choose whole złoty. */
export const formatLimit = (amount: number) =>
  Number.isInteger(amount) ? formatCurrencyInteger(amount) : formatCurrency(amount);
