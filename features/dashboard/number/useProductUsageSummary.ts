import { useChangeContext } from '@/core/accounts';
import { useMsisdnDetailsQuery } from '@/core/api';
import type { ProductType } from '@/core/products';

/**
 * What is left on the selected number, kind by kind. Ask once for a screen: a tile that asked for itself would start a
 * failed request again each time it appears.
 */
export function useProductUsageSummary() {
  const { selectedMsisdn = '' } = useChangeContext();
  const { data, isLoading, isLoadingError, refetch } = useMsisdnDetailsQuery(selectedMsisdn);
  return {
    getSummaryPackage: (type: ProductType) =>
      data?.packages?.find(({ connectionType }) => connectionType === type),
    isLoading,
    isError: isLoadingError,
    refetch,
  };
}
