/*
 * Asks what the offer should be for. useLeadSelectOffer decides which choices apply and what a
 * press does, and this view maps them to tiles; a new agreement and instalments are listed
 * whatever the contracts say.
 */
import { useTranslation } from '@/core/i18n';
import type { ScreenProps } from '@/shell/navigation';

import { LeadChoices } from './LeadChoices';
import { useLeadSelectOffer } from './useLeadSelectOffer';

/** What the customer would like an offer for. */
export function LeadSelectOfferView({ route }: ScreenProps<'LeadSelectOfferView'>) {
  const { leadId, skipSelectContact } = route.params;
  const { t } = useTranslation('LeadSelectOfferView');
  const offer = useLeadSelectOffer(leadId, skipSelectContact);
  // Nothing can be pressed yet here. Further down, a single skeleton marks contracts still being
  // read while the other choices already work.
  if (offer.isLoading) return <LeadChoices title={t('Title')} choices={[]} awaited={2} />;
  return (
    <LeadChoices
      title={t('Title')}
      awaited={offer.isReadingContracts ? 1 : 0}
      choices={[
        offer.showRenewAgreement && {
          sign: 'call',
          title: t('RenewAgreement'),
          onPress: offer.onRenewAgreement,
        },
        offer.showChangeToPostpaid && {
          sign: 'chat',
          title: t('ChangeToPostpaid'),
          onPress: offer.onChangeToPostpaid,
        },
        { sign: 'mail', title: t('NewAgreement'), onPress: offer.onNewAgreement },
        { sign: 'message', title: t('Instalments'), onPress: offer.onInstalments },
      ]}
    />
  );
}
