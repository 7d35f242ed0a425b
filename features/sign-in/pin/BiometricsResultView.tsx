/*
 * Confirms the finished set-up, worded for the method that was set up, and closes it in the store
 * and in the onboarding machine. The button and the back press share one way out.
 */
import { useTranslation } from '@/core/i18n';
import {
  completeBiometricsSetup,
  selectBiometricsOption,
  selectPinCredentialsSaved,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { ResultScreen } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';
import { useBackPress } from '@/shell/navigation';
import { TickIcon } from '@/ui-kit';

import { useHeaderTitle } from '../useHeaderTitle';

/** The PIN or the biometrics will do from now on. */
export function BiometricsResultView() {
  const { t } = useTranslation('BiometrySetupView');
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const isPinSaved = useAppSelector(selectPinCredentialsSaved);
  const option = useAppSelector(selectBiometricsOption);
  // A saved PIN wins over what the device offers: with a PIN saved and the option 'FINGERPRINT',
  // the texts are those of 'PIN_CODE'.
  const method = isPinSaved || !option ? 'PIN_CODE' : option;
  useHeaderTitle(t(`Header.${method}`));

  const complete = () => {
    // The store is marked first, so the set-up counts as complete when the machine leaves this
    // step.
    dispatch(completeBiometricsSetup());
    send('Complete');
  };
  // Going back must not skip the completion.
  useBackPress(complete);

  return (
    <ResultScreen
      icon={<TickIcon width={112} height={112} />}
      title={t(`Title.${method}`)}
      button={t('Button')}
      onPress={complete}
    />
  );
}
