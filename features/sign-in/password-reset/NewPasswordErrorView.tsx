import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { Typography } from '@/ui-kit';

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
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Subtitle')}
      </Typography>
    </ResultScreen>
  );
}
