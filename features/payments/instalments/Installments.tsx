import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';

import { InstallmentsTileGroup } from './InstallmentsTileGroup';

/** What was bought on the selected agreement, or on all. */
export function Installments({ all = false }: { all?: boolean }) {
  const { t } = useTranslation('InstallmentsView');
  return (
    <>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <InstallmentsTileGroup getAllInstallments={all} />
    </>
  );
}
