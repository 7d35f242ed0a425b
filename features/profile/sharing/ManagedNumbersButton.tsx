/*
 * Offers a button to the managed numbers, and renders nothing when the hook gives no way to open
 * them.
 */
import { useTranslation } from '@/core/i18n';
import { SecondaryButton } from '@/ui-kit';

import { useOpenManagedNumbers } from '../managed-numbers/useOpenManagedNumbers';

export function ManagedNumbersButton() {
  const { t } = useTranslation('ShareInformationView');
  const open = useOpenManagedNumbers();
  return open ? (
    <SecondaryButton marginTop={16} onPress={open}>
      {t('VerifyManagement')}
    </SecondaryButton>
  ) : null;
}
