/*
 * Compares the PIN typed the second time with the first entry in the store, and saves it when the
 * two are equal. A match goes through `save`, which writes first and moves the onboarding machine
 * on last; a mismatch only sets the problem and announces it.
 */
import { useRef, useState } from 'react';

import { useTranslation } from '@/core/i18n';
import {
  saveApplicationPin,
  selectCurrentCompanyContext,
  selectSsoFormCredentials,
  selectTemporaryApplicationPin,
  setFirstBiometricLoginSubtype,
  switchCurrentPinOrBiometryContext,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useOnboardingActor } from '@/shell/machines';
import { announceLater } from '@/ui-kit';

type Problem = 'different' | 'not saved';

/** The second entry of a new PIN. It is set when the secure store holds it, and not before. */
export function useAppPinSetup() {
  const { t } = useTranslation('accessible');
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const { showDefaultAlert } = useAlert();
  const firstEntry = useAppSelector(selectTemporaryApplicationPin);
  const credentials = useAppSelector(selectSsoFormCredentials);
  const companyContext = useAppSelector(selectCurrentCompanyContext);
  const [problem, setProblem] = useState<Problem>();
  // A ref, because a second call from the same render must already see the save under way; state
  // would still read false in that closure.
  const isSaving = useRef(false);

  const save = async (pin: string) => {
    isSaving.current = true;
    try {
      // `unwrap` throws when the write was rejected, so the dispatches and the event below run
      // only after a save that succeeded.
      await dispatch(saveApplicationPin(pin)).unwrap();
      dispatch(switchCurrentPinOrBiometryContext(companyContext));
      dispatch(setFirstBiometricLoginSubtype(credentials?.ssoLoginSubtype));
      send('SetupSuccess');
    } catch {
      setProblem('not saved');
      showDefaultAlert();
    }
    // Reached after a failure too, so the PIN can be entered again.
    isSaving.current = false;
  };

  return {
    problem,
    onConfirmedPinEntered: (pin: string) => {
      if (isSaving.current) return;
      if (pin === firstEntry) {
        setProblem(undefined);
        void save(pin);
      } else {
        setProblem('different');
        announceLater(t('PinPad.Error'));
      }
    },
  };
}
