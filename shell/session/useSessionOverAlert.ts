import { t } from '@/core/i18n';
import { closeAlerts, showSystemAlert } from '@/platform/alert';

import { useSignInAgain } from './useSignInAgain';

/** Tells that the session has ended. By the time that customers read this, they are there to be signed in again. */
export function useSessionOverAlert() {
  const signInAgain = useSignInAgain();
  return () => {
    closeAlerts([]);
    showSystemAlert(t('InactivityTimeout:Logout.Title'), t('InactivityTimeout:Logout.SubTitle'), [
      { text: 'OK', onPress: () => void signInAgain() },
    ]);
  };
}
