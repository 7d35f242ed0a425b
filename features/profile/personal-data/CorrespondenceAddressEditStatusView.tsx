import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { ErrorIcon, SuccessIcon } from '@/ui-kit';

import { usePersonalDataActor } from './usePersonalDataActor';

/** Whether the change of the address was ordered. */
export function CorrespondenceAddressEditStatusView() {
  const { t } = useTranslation('CorrespondenceAddressEditStatusView');
  const [{ matches }, send] = usePersonalDataActor();
  const isDone = !matches('CorrespondenceAddressEditStatusView.Error');
  const Icon = isDone ? SuccessIcon : ErrorIcon;
  return (
    <ResultScreen
      icon={<Icon accessibilityLabel={t(isDone ? 'accessible:SuccessIcon' : 'accessible:ErrorIcon')} />}
      title={t(isDone ? 'Success.Title' : 'Error.Title')}
      button={t(isDone ? 'Success.Button' : 'Error.Button')}
      onPress={() => send('Exit')}
    />
  );
}
