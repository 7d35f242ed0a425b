/*
 * Shows the outcome from the state of the personal data flow. The button sends Exit in both cases;
 * only texts and icon differ.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { usePersonalDataActor } from './usePersonalDataActor';

/** Whether the change of the e-mail was ordered. */
export function AddressEmailResultView() {
  const { t } = useTranslation('AddressEmailResultView');
  const [{ matches }, send] = usePersonalDataActor();
  // The error is the one state asked for, so any other counts as success.
  const isDone = !matches('AddressEmailResultView.Error');
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={isDone} />}
      title={t(isDone ? 'Success.Title' : 'Error.Title')}
      button={t(isDone ? 'Success.Button' : 'Error.Button')}
      onPress={() => send('Exit')}
    >
      {!isDone && t('Error.Description')}
    </ResultScreen>
  );
}
