/*
 * Shows the outcome of the address change from the flow's state, and leaves through Exit whichever
 * it was.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { usePersonalDataActor } from './usePersonalDataActor';

/** Whether the change of the address was ordered. */
export function CorrespondenceAddressEditStatusView() {
  const { t } = useTranslation('CorrespondenceAddressEditStatusView');
  const [{ matches }, send] = usePersonalDataActor();
  // Success is whatever is not the error state, so a renamed error state would show as success.
  const isDone = !matches('CorrespondenceAddressEditStatusView.Error');
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={isDone} />}
      title={t(isDone ? 'Success.Title' : 'Error.Title')}
      button={t(isDone ? 'Success.Button' : 'Error.Button')}
      onPress={() => send('Exit')}
    />
  );
}
