/*
 * Hands back a function that shows a system alert with two ways on: the caller's own callback, or
 * `onLogoutToForm` with the business subtype.
 */
import { t } from '@/core/i18n';
import { SSOLoginSubtype } from '@/core/store';
import { showSystemAlert } from '@/platform/alert';

import { useLogout } from '../session/useLogout';

/** For a business whose sign-in was not strong enough: it needs the e-password. */
export function useBusinessAccessDeniedAlert() {
  const { onLogoutToForm } = useLogout();
  // The alert waits for this call, not for the render; `onDismiss` may be left out.
  return (onDismiss?: () => void) =>
    showSystemAlert(t('SSOAlert:Alert.B2bAccessDenied.Title'), t('SSOAlert:Alert.B2bAccessDenied.Message'), [
      { text: t('SSOAlert:Alert.B2bAccessDenied.Dismiss'), onPress: onDismiss },
      {
        text: t('SSOAlert:Alert.B2bAccessDenied.Logout'),
        onPress: () => onLogoutToForm(SSOLoginSubtype.BUSINESS),
      },
    ]);
}
