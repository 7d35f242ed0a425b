import { useGetDiscountList } from '@/core/api';
import { formatMonth } from '@/core/format';
import { createFlow, useFlow } from '@/shell/machines';

import { discountsMachine } from './discountsMachine';

export const discountsFlow = createFlow(discountsMachine);
export const useDiscountActor = () => useFlow(discountsFlow);

/** Every number that can have a discount. Nothing while the operator has not answered. */
export function useDiscountedNumbers() {
  const { data, isLoading, refetch } = useGetDiscountList();
  return { numbers: data?.accounts?.flatMap(({ subscriptions = [] }) => subscriptions), isLoading, refetch };
}

/** The month whose bill the discounts make smaller. */
export function getDiscountMonth() {
  const today = new Date();
  return formatMonth(new Date(today.getFullYear(), today.getMonth() + 1, 1));
}
