import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { ErrorIcon, SuccessIcon, Typography } from '@/ui-kit';

import { usePersonalDataActor } from './usePersonalDataActor';

/** Whether the change of the e-mail was ordered. */
export function AddressEmailResultView() {
  const { t } = useTranslation('AddressEmailResultView');
  const [{ matches }, send] = usePersonalDataActor();
  const isDone = !matches('AddressEmailResultView.Error');
  const Icon = isDone ? SuccessIcon : ErrorIcon;
  return (
    <ResultScreen
      icon={<Icon accessibilityLabel={t(isDone ? 'accessible:SuccessIcon' : 'accessible:ErrorIcon')} />}
      title={t(isDone ? 'Success.Title' : 'Error.Title')}
      button={t(isDone ? 'Success.Button' : 'Error.Button')}
      onPress={() => send('Exit')}
    >
      {!isDone && (
        <Typography variant="bodyMedium1" textAlign="center">
          {t('Error.Description')}
        </Typography>
      )}
    </ResultScreen>
  );
}
