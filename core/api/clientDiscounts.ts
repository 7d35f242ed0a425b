import { api } from './client/address';
import { getFrom } from './client/requests';
import { useApiQuery } from './client/useApiQuery';

export interface ClientDiscounts {
  accounts?: { subscriptions?: { msisdn: string; discounts?: { type?: string; status?: boolean }[] }[] }[];
}

/** What each number can earn by consents and electronic invoices. */
export const useGetDiscountList = () =>
  useApiQuery<ClientDiscounts>(
    ['client-discounts'],
    getFrom(() => api`/api/v1/sso/client/discounts`),
  );
