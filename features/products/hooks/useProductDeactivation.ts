/*
 * Ends the product held in the store as the selected one: it loads what applies to giving it up,
 * offers a confirm handler, and turns the outcome into a status screen or an ownership alert. The
 * query supplies the date and documents known before confirming, the mutation's answer the date
 * passed on afterwards. A product must be selected first, as useSelectedProduct throws without
 * one.
 */
import { readApiError } from '@/core/api';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import { useProductChangeMutation, useSubscriptionProductDeactivationInfoQuery } from '../api/productChange';
import { getRegulationDocuments } from './useProductActivationInfo';
import { useSelectedProduct } from './useSelectedProduct';

/** Giving up the selected product. */
export function useProductDeactivation() {
  const navigation = useAppNavigation();
  const { msisdn, product } = useSelectedProduct();
  const { productId: id, type, instanceId, status } = product;
  const { data } = useSubscriptionProductDeactivationInfoQuery(msisdn, id, type);
  const { mutateAsync, isLoading } = useProductChangeMutation(msisdn);
  const restriction = useOwnershipRestrictionAlert();
  const operation = 'deactivate';

  const onConfirmResignationPressed = async () => {
    try {
      const answer = await mutateAsync({ id, type, instanceId, status, operation, consentDecisions: [] });
      // An empty answer still counts as success; the status screen then gets no date.
      const { deactivationDate } = answer ?? {};
      navigation.replace('ProductActivationStatusView', { status: true, operation, deactivationDate });
    } catch (error) {
      // A status that calls for the ownership alert leaves this screen in place; other failures
      // replace it.
      if (restriction.shouldShowOwnershipRestrictionAlert(readApiError(error).status))
        restriction.showOwnershipRestrictionAlert();
      else navigation.replace('ProductActivationStatusView', { status: false, operation });
    }
  };

  return {
    onConfirmResignationPressed,
    isLoadingDeactivation: isLoading,
    deactivationDate: data?.deactivationDate,
    regulationDocuments: getRegulationDocuments(data?.consents),
  };
}
