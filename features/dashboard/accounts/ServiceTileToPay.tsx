import { useBillingAccountBalance, type BillingAccountBalance } from '@/core/api';
import { formatCurrency, formatDayShortMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Typography } from '@/ui-kit';

import { ServiceTileRow } from './ServiceTileRow';

function getPeriod({ bills }: BillingAccountBalance) {
  const { from, to } = bills?.[0]?.billingPeriod ?? {};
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
