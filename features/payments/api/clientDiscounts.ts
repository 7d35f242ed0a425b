import { useGetDiscountList } from '@/core/api';

/** Whether some number can still earn a discount. */
export const useIsDiscountOpen = () =>
  (useGetDiscountList().data?.accounts ?? [])
    .flatMap(({ subscriptions = [] }) => subscriptions)
    .some(({ discounts = [] }) => discounts.some(({ status }) => status !== true));
