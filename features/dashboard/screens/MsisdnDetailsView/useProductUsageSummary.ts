import { useChangeContext } from '@/core/accounts';
import { useMsisdnDetailsQuery } from '@/core/api';
import type { ProductType } from '@/features/products';

/** What is left of one kind of product on the selected number. All tiles share one answer. */
export function useProductUsageSummary(productType?: ProductType) {
  const { selectedMsisdn = '' } = useChangeContext();
  const { data, isLoading, isError, refetch } = useMsisdnDetailsQuery(selectedMsisdn);
  return {
    summaryPackage: data?.packages?.find(({ connectionType }) => connectionType === productType),
    isLoading,
    isError,
    refetch,
  };
}
