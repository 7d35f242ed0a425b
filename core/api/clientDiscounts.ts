import { api } from './client/address';
import { getFrom } from './client/requests';
import { useApiQuery } from './client/useApiQuery';
import { topics } from './topics';

export interface Discount {
  /** "Marketing" is for consents, any other for electronic invoices. */
  type?: string;
  /** Whether the customer has it already. */
  status?: boolean;
  /** In złoty, as all amounts here. */
  amount?: number;
}

export interface DiscountedNumber {
  msisdn: string;
  discounts?: Discount[];
  totalAmount?: number | string;
}

export interface ClientDiscounts {
  accounts?: { subscriptions?: DiscountedNumber[] }[];
}

/** What each number can earn by consents and electronic invoices. */
export const useGetDiscountList = () =>
  useApiQuery<ClientDiscounts>(
    [...topics.discounts],
    getFrom(() => api`/api/v1/sso/client/discounts`),
  );
