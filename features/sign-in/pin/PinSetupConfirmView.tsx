/*
 * Passes the second entry to the set-up hook and shows what that reports.
 */
import { useTranslation } from '@/core/i18n';

import { PinSetupViewBody } from './PinSetupViewBody';
import { useAppPinSetup } from './useAppPinSetup';

/** Second entry of a new PIN. */
export function PinSetupConfirmView() {
  const { t } = useTranslation('PinSetupConfirmView');
  // Any problem marks the pad as wrong, but only 'different' changes the title to the error text.
  const { problem, onConfirmedPinEntered } = useAppPinSetup();
  return (
    <PinSetupViewBody
      title={t(problem === 'different' ? 'Error' : 'Title')}
      error={Boolean(problem)}
      onPinCompleted={onConfirmedPinEntered}
    />
  );
}
