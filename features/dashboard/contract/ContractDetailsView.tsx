/*
 * Shows the number's contract when a msisdn is selected and the instalment agreement otherwise, so
 * the msisdn wins if both are set.
 */
import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { useContacts } from '@/shell/contacts';

import { AgreementContract } from './AgreementContract';
import { NumberContract } from './NumberContract';

/** The contract behind the selected number or instalment agreement. */
export function ContractDetailsView() {
  const { t } = useTranslation('ContractDetailsView');
  const { selectedMsisdn } = useChangeContext();
  const contactName = useContacts().getContactName(selectedMsisdn);
  // The announced title follows the same choice as the content; for a number, the contact's name
  // is preferred to the general title.
  useTitleAnnouncement(selectedMsisdn ? (contactName ?? t('Title.MSISDN')) : t('Title.INSTALLMENTS'));
  return selectedMsisdn ? (
    <NumberContract msisdn={selectedMsisdn} contactName={contactName} />
  ) : (
    <AgreementContract />
  );
}
