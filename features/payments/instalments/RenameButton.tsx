/*
 * Opens the rename screen for the selected agreement and draws nothing when none is selected.
 */
import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';
import { PrimaryButton } from '@/ui-kit';

/** Gives the selected agreement another name. */
export function RenameButton() {
  const { t } = useTranslation('InstallmentsView');
  const navigation = useAppNavigation();
  const { selectedAgreementId: agreementId } = useChangeContext();
  // This return has to stay below the hooks, which must run on every render; it also guarantees
  // the route a non-empty agreementId.
  if (!agreementId) return null;
  return (
    <PrimaryButton
      marginTop={16}
      onPress={() => navigation.navigate('InstallmentsRenameView', { agreementId })}
    >
      {t('Rename')}
    </PrimaryButton>
  );
}
