import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { useReturnToLogin } from './useReturnToLogin';

/** The new password holds. */
export function NewPasswordSuccessView() {
  const { t } = useTranslation('NewPasswordSuccessView');
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t('Title')}
      button={t('ButtonLogin')}
      onPress={useReturnToLogin()}
    >
      {t('Subtitle')}
    </ResultScreen>
  );
}
