import { useChangeContext } from '@/core/accounts';
import { OwnershipModel } from '@/core/api';
import { requestLocationPermission } from '@/platform/location';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import { type ContactOptions, useContactChannel } from './useContactChannel';
import { useHelpPages } from './useHelpPages';

/** The ways to reach customer care. The screen that uses them must stay open below the choice of a number. */
export function useHelp(options?: ContactOptions) {
  const navigation = useAppNavigation();
  const { selectedMsisdnOwnershipModel: ownership } = useChangeContext();
  const { showOwnershipRestrictionAlert } = useOwnershipRestrictionAlert();
  const { openChannel, openAfterChoice, isLoading } = useContactChannel(options);
  const { openAmenities, openFaq } = useHelpPages();

  return {
    dialCall: () => openAfterChoice('call'),
    openContactForm: () => openAfterChoice('contact_form'),
    openChat: () => openAfterChoice('chat'),
    openRefundForm: () => {
      const isOthers = ownership === OwnershipModel.RESTRICTED || ownership === OwnershipModel.MANAGED;
      if (isOthers) showOwnershipRestrictionAlert();
      else openChannel('refund');
    },
    openAmenities,
    openFaq,
    /** The map opens whatever the customer answers: the position is only a help. */
    async openSalesPointsMap() {
      await requestLocationPermission().catch((error: unknown) =>
        console.warn('No answer about the location:', error instanceof Error ? error.name : ''),
      );
      navigation.navigate('SalesPointsMapView');
    },
    navigateToCustomerServiceInbox: () => navigation.navigate('CustomerServiceInboxView'),
    navigateToLeadSelectOffer: () =>
      navigation.navigate('LeadSelectOfferView', { leadId: 'pomoc', skipSelectContact: true }),
    navigateToLeadForm: (leadId: string, formType: string) =>
      navigation.navigate('LeadFormView', { leadId, formType }),
    isLoading,
  };
}
