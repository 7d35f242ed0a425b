/*
 * Ends the list with a button to the information about automatic login, for customers who signed
 * in that way.
 */
import { useAccounts } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { SecondaryButton } from '@/ui-kit';

import { useDashboardNavigation } from '../../hooks/useDashboardNavigation';

/** Everything below the customer's numbers. */
export function MainViewFooter() {
  const { t } = useTranslation('MainView');
  const { isLoading } = useAccounts();
  const { isAutomaticLogin, navigateToAutomaticLoginInfo } = useDashboardNavigation();
  // While the accounts load, placeholders stand in the list, and the button waits until they are
  // gone.
  if (!isAutomaticLogin || isLoading) return null;
  return (
    <SecondaryButton marginBottom={16} onPress={navigateToAutomaticLoginInfo}>
      {t('AutomaticLoginButton')}
    </SecondaryButton>
  );
}
