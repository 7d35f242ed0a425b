/*
 * Shows an agreement as a ServiceTile with its id as the value. The name comes from
 * `getAgreementName`, which is also given the translated general name; a press goes straight to
 * `onOpen`.
 */
import { useTranslation } from '@/core/i18n';
import { useAgreementName } from '@/shell/context';

import { ServiceTile } from './ServiceTile';

interface InstallmentTileProps {
  agreementId: string;
  onOpen: () => void;
}

/** One instalment agreement. */
export function InstallmentTile({ agreementId, onOpen }: InstallmentTileProps) {
  const { t } = useTranslation('AuthorizedInstallmentTile');
  const { getAgreementName } = useAgreementName();
  return (
    <ServiceTile
      id={agreementId}
      name={getAgreementName(agreementId, t('Name'))}
      value={agreementId}
      onOpen={onOpen}
    />
  );
}
