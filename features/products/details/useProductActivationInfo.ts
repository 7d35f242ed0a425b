/*
 * Reads what comes with ordering a product and derives from its consents the documents to show and
 * whether the rules can be accepted. Before the answer arrives the consents are an empty list, so
 * nothing counts as invalid yet.
 */
import { useSubscriptionProductActivationInfoQuery, type ProductConsent } from '../api';
import type { SelectedProduct } from '../useSelectedProduct';

/**
 * One shared array keeps the same reference between renders while there is no data.
 */
const none: ProductConsent[] = [];

/**
 * Also used for deactivation. Regulations without documents add nothing to the list.
 */
export const getRegulationDocuments = (consents = none) =>
  consents.filter(({ type }) => type === 'regulation').flatMap(({ documents }) => documents ?? []);

/** What comes with ordering the selected product. */
export function useProductActivationInfo({ msisdn, product }: SelectedProduct, enabled = true) {
  const infoQuery = useSubscriptionProductActivationInfoQuery(msisdn, product.productId, product.type, {
    enabled,
  });
  const { consents = none, activationDate, priceListIncludesRegulation = false } = infoQuery.data ?? {};
  return {
    infoQuery,
    consents,
    activationDate,
    priceListIncludesRegulation,
    regulationDocuments: getRegulationDocuments(consents),
    /** Nobody can accept rules that cannot be read. */
    invalidRegulations: consents.some(({ type, documents }) => type === 'regulation' && !documents?.length),
  };
}
