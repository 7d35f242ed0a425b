import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { useHeaderTitle } from '../useHeaderTitle';
import { useResetAccount } from './useResetAccount';
import { useReturnToLogin } from './useReturnToLogin';

/** The new password holds. */
export function NewPasswordSuccessView() {
  const { t } = useTranslation('NewPasswordSuccessView');
  const account = useResetAccount();
  useHeaderTitle(t('NewPasswordView:Header', { account }));
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t('Title')}
      button={t('ButtonLogin')}
      onPress={useReturnToLogin()}
    >
      {t('Subtitle', { account })}
    </ResultScreen>
  );
}
