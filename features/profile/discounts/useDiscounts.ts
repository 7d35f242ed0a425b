import { useGetDiscountList } from '@/core/api';

/** Every number that can have a discount. Nothing while the operator has not answered. */
export function useDiscounts() {
  const { data, isLoading, refetch } = useGetDiscountList();
  return { numbers: data?.accounts?.flatMap(({ subscriptions = [] }) => subscriptions), isLoading, refetch };
}
