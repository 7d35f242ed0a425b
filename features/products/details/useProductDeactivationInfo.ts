import { isPossible } from '@/core/products';

import { useSubscriptionProductDeactivationInfoQuery } from '../api';
import { getRegulationDocuments } from './useProductActivationInfo';
import type { SelectedProduct } from '../useSelectedProduct';

/** Whether the selected product can be given up, and what comes with it. */
export function useProductDeactivationInfo({ msisdn, product, state }: SelectedProduct) {
  const { data } = useSubscriptionProductDeactivationInfoQuery(msisdn, product.productId, product.type);
  return {
    canGiveUp: state !== 'gone' && isPossible('deactivate', product),
    deactivationDate: data?.deactivationDate,
    regulationDocuments: getRegulationDocuments(data?.consents),
  };
}
