/*
 * Works out which offers a lead can be opened for, from the prepaid and postpaid numbers of the
 * customer, and gives the handlers that start them. A renewal or a change to postpaid concerns an
 * existing number, so openForOneOf settles the number first; a new agreement and instalments go
 * through openForNone, with the context cleared. Both take their route from destinationOf.
 */
import { useAccounts, useChangeContext } from '@/core/accounts';
import { AccountType, QUERIES_AT_ONCE, toppedUpTypes, useContractDetailsQueries } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { useAppNavigation, type RouteTarget } from '@/shell/navigation';

import { useLeadContact } from './useLeadContact';

type Offer = 'RenewAgreement' | 'ChangeToPostpaid' | 'NewAgreement' | 'Instalments';

const postpaid = [AccountType.POSTPAID];

/** What the customer can ask for with the numbers there are, and the way on from there. */
export function useLeadSelectOffer(leadId: string, skipSelectContact = false) {
  const { t } = useTranslation('LeadSelectOfferView');
  const navigation = useAppNavigation();
  const context = useChangeContext();
  const contact = useLeadContact(leadId);
  const { authorizedMsisdns: prepaidMsisdns } = useAccounts(toppedUpTypes);
  const { authorizedMsisdns: postpaidMsisdns } = useAccounts(postpaid);
  const { data: contracts = [], isLoading: isReading } = useContractDetailsQueries(postpaidMsisdns);
  // Pairs by position: contracts[i] is read as the contract of postpaidMsisdns[i], so both lists
  // must keep one order. A contract that has not loaded is undefined here and leaves its number
  // out for the time being.
  const renewableMsisdns = postpaidMsisdns.filter(
    (_msisdn, index) => contracts[index]?.permanentContract || contracts[index]?.isContractEnding,
  );

  const destinationOf = (offer: Offer): RouteTarget => [
    contact.hasAnyContactType && !skipSelectContact ? 'LeadSelectContactView' : 'LeadFormView',
    { leadId, formType: t(offer) },
  ];
  const openForOneOf = (msisdns: string[], offer: Offer) => {
    if (msisdns.length === 0) return;
    context.clearContext();
    // With several numbers the context stays cleared and the destination travels along as a
    // parameter; a single number is set at once and the selection is skipped.
    if (msisdns.length > 1) {
      const destinationScreen = destinationOf(offer);
      return navigation.navigate('SelectContextView', { msisdns, onlyMsisdns: true, destinationScreen });
    }
    context.setMsisdnContext(msisdns[0]);
    navigation.navigate(...destinationOf(offer));
  };
  const openForNone = (offer: Offer) => {
    context.clearContext();
    navigation.navigate(...destinationOf(offer));
  };

  return {
    showRenewAgreement: renewableMsisdns.length > 0,
    showChangeToPostpaid: prepaidMsisdns.length > 0,
    onRenewAgreement: () => openForOneOf(renewableMsisdns, 'RenewAgreement'),
    onChangeToPostpaid: () => openForOneOf(prepaidMsisdns, 'ChangeToPostpaid'),
    onNewAgreement: () => openForNone('NewAgreement'),
    onInstalments: () => openForNone('Instalments'),
    /** A company has many contracts: the other choices can be made before all of them have loaded. */
    isLoading: contact.isLoading || (isReading && postpaidMsisdns.length <= QUERIES_AT_ONCE),
    isReadingContracts: isReading,
  };
}
