/*
 * Shows the outcome of a store limit order, with the ordered amount on success. The form was
 * replaced by this screen, so closing pops one screen and lands on the store limit.
 */
import { formatShortCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { ScreenProps } from '@/shell/navigation';

import { LimitResult } from './LimitResult';

export function ChangeLimitsResultView({ route }: ScreenProps<'ChangeLimitsResultView'>) {
  const { isSuccess, amount } = route.params;
  const { t } = useTranslation('ChangeLimitsResultView');
  // Compared with undefined, not tested for truth, so that an ordered limit of 0 is still shown.
  const ordered = amount === undefined ? undefined : formatShortCurrency(amount) + t('PremiumRateView:Month');
  return (
    <LimitResult
      isSuccess={isSuccess}
      title={t(isSuccess ? 'Success.Headline' : 'Error.Headline')}
      description={isSuccess ? ordered : t('Error.Description')}
      button={t('Close')}
      screens={1}
    />
  );
}
