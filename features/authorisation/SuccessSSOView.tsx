/*
 * Tells the customer that the number or the agreement was added, in words chosen from the
 * onboarding machine's context. Leaving by the button or by the back press takes the same path: it
 * settles the stored flag, then sends 'Exit' to the machine.
 */
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import {
  AuthorizationServiceType,
  saveSsoAuthorization,
  saveSsoSecret,
  selectMainFlowNavigator,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';
import { useBackPress } from '@/shell/navigation';

/** The number or the agreement belongs to the account now. */
export function SuccessSSOView() {
  const { t } = useTranslation('SuccessSSOView');
  const dispatch = useAppDispatch();
  const [{ context }, send] = useOnboardingActor();
  const isInsideApp = useAppSelector(selectMainFlowNavigator);
  // The stored secret is overwritten on arrival, so this does not depend on how the customer
  // leaves.
  useEffect(() => void dispatch(saveSsoSecret('')), [dispatch]);

  const { authorizationServiceType: type, isOneTimeOtp } = context;
  // One-time use has texts for numbers only, so an agreement gets its own texts even when
  // isOneTimeOtp is set.
  const isForOnce = type === AuthorizationServiceType.MSISDN && isOneTimeOtp;

  const complete = () => {
    // Inside the main flow the flag is left as it is; elsewhere it is lowered before the machine
    // moves on.
    if (!isInsideApp) dispatch(saveSsoAuthorization(false));
    send('Exit');
  };
  useBackPress(complete);

  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t(isForOnce ? 'WithoutPeselTitle' : `Title.${type}`)}
      button={t('Button')}
      onPress={complete}
    >
      {t(isForOnce ? 'WithoutPeselSubtitle' : `Subtitle.${type}`)}
    </ResultScreen>
  );
}
