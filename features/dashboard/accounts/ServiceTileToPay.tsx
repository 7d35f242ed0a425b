/*
 * Reads the balance of an account and, when something is due, draws the amount with the period of
 * the bills behind it. Until the balance is there, nothing is drawn.
 */
import { useBillingAccountBalance, type BillingAccountBalance } from '@/core/api';
import { formatCurrency, formatDayShortMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { getBillingPeriod, getLeftOfBill } from '@/features/payments';
import { Typography } from '@/ui-kit';

import { ServiceTileRow } from './ServiceTileRow';

/** From the first day of the oldest bill that is not paid to the last of the newest: the amount is for all of them. */
function getPeriod({ bills = [] }: BillingAccountBalance) {
  // When no bill counts as unpaid, the first in the list lends its period. With no bills at all
  // the period is left out.
  const unpaid = bills.filter((bill) => getLeftOfBill(bill) > 0);
  const periods = (unpaid.length > 0 ? unpaid : bills.slice(0, 1)).map(getBillingPeriod);
  // Dates are sorted as text, which follows time only if they are written year first. Bills for
  // 2026-01-01 to 2026-01-31 and 2026-02-01 to 2026-02-28 give 2026-01-01 and 2026-02-28. A
  // missing start sorts first and leaves the period out; a missing end matters only if no bill has
  // one.
  const from = periods.map((period) => period.from ?? '').sort()[0];
  const to = periods
    .map((period) => period.to ?? '')
    .sort()
    .at(-1);
  return from && to ? `${formatDayShortMonth(from)} - ${formatDayShortMonth(to)}` : undefined;
}

interface ServiceTileToPayProps {
  billAccountCode: string;
  onPress: () => void;
}

/** What is due on an account. */
export function ServiceTileToPay({ billAccountCode, onPress }: ServiceTileToPayProps) {
  const { t } = useTranslation('ServiceTileToPay');
  const { data = {} } = useBillingAccountBalance(billAccountCode);
  const amount = data.balance?.amount ?? 0;
  const period = getPeriod(data);
  if (!(amount > 0)) return null;
  return (
    <ServiceTileRow
      amount={formatCurrency(amount)}
      accessibilityHint={t('NavigateToPayments')}
      onPress={onPress}
    >
      <Typography variant="bodyMedium1">{t('ToPay')}</Typography>
      {period ? <Typography variant="hintText1">{`${t('Period')}${period}`}</Typography> : null}
    </ServiceTileRow>
  );
}
