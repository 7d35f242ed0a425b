import { api, getFrom, useApiQuery } from '@/core/api';

interface ClientDiscounts {
  accounts?: { subscriptions?: { msisdn: string; discounts?: { status?: boolean }[] }[] }[];
}

/** Whether some number can still earn a discount. */
export function useIsDiscountOpen() {
  const { data } = useApiQuery<ClientDiscounts>(
    ['client-discounts'],
    getFrom(() => api`/api/v1/sso/client/discounts`),
  );
  return (data?.accounts ?? [])
    .flatMap(({ subscriptions = [] }) => subscriptions)
    .some(({ discounts = [] }) => discounts.some(({ status }) => status !== true));
}
