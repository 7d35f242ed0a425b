/*
 * Gathers the ways to reach customer care into one object for a screen. Call, contact form and
 * chat first ask which number or agreement it is about, and go on when the screen is in front
 * again. The refund form skips that question and works with the current context. The rest open a
 * web page or another screen directly.
 */
import { useChangeContext } from '@/core/accounts';
import { OwnershipModel } from '@/core/api';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import { type ContactOptions, useContactChannel } from './useContactChannel';
import { useHelpPages } from './useHelpPages';

/** The ways to reach customer care. The screen that uses them must stay open below the choice of a number. */
export function useHelp(options?: ContactOptions) {
  const navigation = useAppNavigation();
  const { selectedMsisdnOwnershipModel: ownership } = useChangeContext();
  const { showOwnershipRestrictionAlert } = useOwnershipRestrictionAlert();
  // This isLoading covers only the request for a channel's address, not the loading of the
  // accounts.
  const { openChannel, openAfterChoice, isLoading } = useContactChannel(options);
  const { openAmenities, openFaq } = useHelpPages();

  return {
    dialCall: () => openAfterChoice('call'),
    openContactForm: () => openAfterChoice('contact_form'),
    openChat: () => openAfterChoice('chat'),
    openRefundForm: () => {
      // Either of these two ownership models ends in the alert, and no request for the refund form
      // is sent.
      const isOthers = ownership === OwnershipModel.RESTRICTED || ownership === OwnershipModel.MANAGED;
      if (isOthers) showOwnershipRestrictionAlert();
      else openChannel('refund');
    },
    openAmenities,
    openFaq,
    openSalesPointsMap: () => navigation.navigate('SalesPointsMapView'),
    navigateToCustomerServiceInbox: () => navigation.navigate('CustomerServiceInboxView'),
    navigateToLeadSelectOffer: () =>
      navigation.navigate('LeadSelectOfferView', { leadId: 'pomoc', skipSelectContact: true }),
    navigateToLeadForm: (leadId: string, formType: string) =>
      navigation.navigate('LeadFormView', { leadId, formType }),
    isLoading,
  };
}
