/*
 * Shows the outcome of a special number limit order; closing pops two screens, this one and the
 * limit details beneath it, since the form was already replaced.
 */
import { useTranslation } from '@/core/i18n';
import type { ScreenProps } from '@/shell/navigation';

import { LimitResult } from './LimitResult';

export function PremiumRateResultView({ route }: ScreenProps<'PremiumRateResultView'>) {
  const { isSuccess } = route.params;
  const { t } = useTranslation('PremiumRateResultView');
  return (
    <LimitResult
      isSuccess={isSuccess}
      title={t(isSuccess ? 'SuccessfulTitle' : 'UnsuccessfulTitle')}
      button={t('Close')}
      screens={2}
    />
  );
}
