import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { useReturnToLogin } from './useReturnToLogin';

/** The operator has not taken the new password. */
export function NewPasswordErrorView() {
  const { t } = useTranslation('NewPasswordErrorView');
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={t('ButtonRenewal')}
      onPress={useReturnToLogin()}
    >
      {t('Subtitle')}
    </ResultScreen>
  );
}
