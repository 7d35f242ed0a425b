/*
 * Explains the lookup of the PESEL before it happens. Nothing is requested until the main button
 * calls `checkPesel`, whose hook also chooses the next screen; the second button leaves the
 * exchange without a request.
 */
import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { FailureIcon } from '@/ui-kit';

import { useLeaveExchange } from '../useLeaveExchange';
import { useEsimPesel } from './useEsimPesel';

/** Says what is looked up about the customer, and asks for leave. */
export function EsimPeselCheckView() {
  const { t } = useTranslation('EsimPeselCheckView');
  const leave = useLeaveExchange();
  const { checkPesel, isChecking } = useEsimPesel();
  return (
    <ResultScreen
      icon={<FailureIcon accessibilityLabel={t('accessible:FailureIcon')} />}
      title={t('Title')}
      button={t('Button.Primary')}
      onPress={checkPesel}
      isLoading={isChecking}
      close={{ button: t('Button.Cancel'), onPress: leave }}
    >
      {t('Description.1')}
      {t('Description.2')}
    </ResultScreen>
  );
}
