import { useTranslation } from '@/core/i18n';
import type { ScreenProps } from '@/shell/navigation';

import { LimitResult } from './LimitResult';

export function ChangeLimitsResultView({ route }: ScreenProps<'ChangeLimitsResultView'>) {
  const { isSuccess } = route.params;
  const { t } = useTranslation('ChangeLimitsResultView');
  return (
    <LimitResult
      isSuccess={isSuccess}
      title={t(isSuccess ? 'Success.Headline' : 'Error.Headline')}
      description={isSuccess ? undefined : t('Error.Description')}
      button={t('Close')}
      screens={1}
    />
  );
}
