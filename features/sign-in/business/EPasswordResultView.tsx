/*
 * Shows the outcome given in the route parameter and offers one button. After a success it signs
 * in with the number and secret kept in the store; otherwise it sends the customer to the login
 * page.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';

import { useBusinessSSOLogin } from './useBusinessSSOLogin';

/** Whether the new e-password holds. If so, it signs in at once. */
export function EPasswordResultView({ route }: ScreenProps<'EPasswordResultView'>) {
  const { t } = useTranslation('EPasswordResultView');
  // loginViaSso takes an optional code, so the button calls it without arguments.
  const { loginViaSso, goToLoginPage, isLoading } = useBusinessSSOLogin();
  const { success } = route.params;
  const outcome = success ? 'Success' : 'Error';
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={success} />}
      title={t(`Title.${outcome}`)}
      button={t(`Action.${outcome}`)}
      isLoading={isLoading}
      onPress={success ? () => loginViaSso() : goToLoginPage}
    >
      {t(`Description.${outcome}`)}
    </ResultScreen>
  );
}
