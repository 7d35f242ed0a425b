/*
 * Fills the empty list with one of three views: placeholders while the accounts load, a retry if
 * there is no data, or the way to connect an account.
 */
import { useAccounts } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { PrimaryButton, SecondaryButton, SkeletonTile, Typography } from '@/ui-kit';

import { useStartAuthorization } from '../../hooks/useStartAuthorization';

/** Stands in the place of the customer's numbers while there are none to show, and says why. */
export function NoAccounts() {
  const { t } = useTranslation('DataLoadErrorView');
  const { data, isLoading, forceReload } = useAccounts();
  const startAuthorization = useStartAuthorization();

  // This has to come first: during the first load there is no data either, and the customer would
  // be told of an error.
  if (isLoading) {
    return (
      <>
        <SkeletonTile marginVertical={16} />
        <SkeletonTile marginBottom={16} />
      </>
    );
  }
  if (!data) {
    return (
      <>
        <Typography variant="bodyMedium1" marginVertical={16}>
          {t('Title')}
        </Typography>
        <SecondaryButton onPress={forceReload}>{t('Button.Try.Again')}</SecondaryButton>
      </>
    );
  }
  // The request succeeded but left no rows. The arrow function keeps the press event from being
  // passed to startAuthorization as an argument.
  return (
    <>
      <Typography variant="bodyMedium1" marginVertical={16}>
        {t('PaymentsMainView:Postpaid.UnAuthorize.Title')}
      </Typography>
      <PrimaryButton onPress={() => startAuthorization()}>{t('common:ConnectToTheAccount')}</PrimaryButton>
    </>
  );
}
