import { useSubscriptionProductDeactivationInfoQuery } from '../api';
import { getRegulationDocuments } from './useProductActivationInfo';
import type { SelectedProduct } from '../useSelectedProduct';

/** What comes with giving up the selected product. */
export function useProductDeactivationInfo({ msisdn, product }: SelectedProduct) {
  const { data } = useSubscriptionProductDeactivationInfoQuery(msisdn, product.productId, product.type);
  return {
    deactivationDate: data?.deactivationDate,
    regulationDocuments: getRegulationDocuments(data?.consents),
  };
}
