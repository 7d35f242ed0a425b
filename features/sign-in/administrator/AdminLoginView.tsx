/*
 * Shows a spinner while useAdminLogin asks its question in a system alert and runs the checks. An
 * error replaces the spinner with a result page whose button leads back to the login form.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';
import { LoadingSpinner, ScrollContainer } from '@/ui-kit';

import { useAdminLogin } from './useAdminLogin';

/** Waits while the operator confirms the token of an administrator's link. */
export function AdminLoginView({ route }: ScreenProps<'AdminLoginDeepLink'>) {
  const { t } = useTranslation('AdminLoginView');
  // Missing params become an empty object, which lacks a token, so the error shows from the first
  // render.
  const { error, leave } = useAdminLogin(route.params ?? {});
  if (error) {
    return (
      <ResultScreen
        icon={<OutcomeIcon isDone={false} />}
        title={t('Error')}
        button={t('Close')}
        onPress={leave}
      />
    );
  }
  return (
    <ScrollContainer safeAreView>
      <LoadingSpinner />
    </ScrollContainer>
  );
}
