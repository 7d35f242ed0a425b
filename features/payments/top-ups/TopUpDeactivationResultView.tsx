/*
 * Words the outcome of ending a monthly top-up by the success flag from the route. TopUpResult
 * does the rest, including the way back; only a failure gets a description.
 */
import { useTranslation } from '@/core/i18n';
import type { ScreenProps } from '@/shell/navigation';
import { Typography } from '@/ui-kit';

import { TopUpResult } from './TopUpResult';

/** Whether the monthly top-up ends. */
export function TopUpDeactivationResultView({ route }: ScreenProps<'TopUpDeactivationResultView'>) {
  const { t } = useTranslation('TopUpDeactivationResultView');
  const { success } = route.params;
  return (
    <TopUpResult isSuccess={success} title={t(success ? 'SuccessTitle' : 'ErrorTitle')} button={t('Close')}>
      {success ? null : (
        <Typography variant="bodyMedium1" textAlign="center">
          {t('ErrorDescription')}
        </Typography>
      )}
    </TopUpResult>
  );
}
