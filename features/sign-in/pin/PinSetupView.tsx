/*
 * Takes the first entry of a PIN, keeps it in the store for the comparison with the second, and
 * moves the onboarding machine on.
 */
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { clearTemporaryApplicationPin, saveTemporaryApplicationPin, useAppDispatch } from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';

import { PinSetupViewBody } from './PinSetupViewBody';

/** First entry of a new PIN. */
export function PinSetupView() {
  const { t } = useTranslation('PinSetupView');
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();

  // Runs on mount, so a PIN left from an earlier attempt is gone before a new one is typed.
  useEffect(() => {
    dispatch(clearTemporaryApplicationPin());
  }, [dispatch]);

  const keep = (pin: string) => {
    dispatch(saveTemporaryApplicationPin({ pin }));
    send('InitialPinSet');
  };
  return <PinSetupViewBody title={t('Title')} onPinCompleted={keep} />;
}
