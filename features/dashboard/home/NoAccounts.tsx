import { useAccounts } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { AccountFrame } from '@/shell/context';
import { Column, LoadProblem, PrimaryButton, Typography } from '@/ui-kit';

import { useStartAuthorization } from '../accounts/useStartAuthorization';
import { NumberSkeleton } from '../accounts/NumberSkeleton';

const whole = { isFirst: true, isLast: true };

/** Stands in the place of the customer's numbers while there are none to show, and says why. */
export function NoAccounts() {
  const { t } = useTranslation('PaymentsMainView');
  const { data, isLoading, forceReload, managedAccounts } = useAccounts();
  const startAuthorization = useStartAuthorization();

  if (isLoading) {
    return (
      <>
        <AccountFrame part={whole} entries={[<NumberSkeleton key="first" />]} />
        <AccountFrame part={whole} entries={[<NumberSkeleton key="second" />]} />
      </>
    );
  }
  if (!data) return <LoadProblem onRetry={forceReload} />;
  // Numbers that the operator keeps from this screen are connected all the same.
  if (managedAccounts.length > 0) return null;
  return (
    <Column gap={16} marginTop={8}>
      <Typography variant="bodyMedium1">{t('Postpaid.UnAuthorize.Title')}</Typography>
      <PrimaryButton onPress={() => startAuthorization()}>{t('common:ConnectToTheAccount')}</PrimaryButton>
    </Column>
  );
}
