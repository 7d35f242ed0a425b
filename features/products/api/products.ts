import { api, DEFAULT_API_STALE_TIME, getFrom, useApiQuery } from '@/core/api';

import type { ProductType } from '../productTypeTiles';

export interface Product {
  productId: string;
  name: string;
  /** "active" and "grace_period" run, "pending" and "pending_activation" are ordered, "inactive" is an offer. */
  status: string;
  /** "Subscription" is paid by card. */
  paymentType?: string;
  priceList?: { type?: string }[];
}

/** The products of a number: of some kinds, or all. */
export const useProductsQuery = (msisdn: string, types: readonly ProductType[] = []) =>
  useApiQuery<{ products?: Product[] }>(
    ['useProductsQuery', msisdn, types.length > 0 ? JSON.stringify(types) : null],
    getFrom(
      () =>
        api`/api/v1/subscription/${msisdn}/products?${{ productType: types.length > 0 ? types : undefined }}`,
    ),
    { enabled: msisdn !== '', staleTime: DEFAULT_API_STALE_TIME },
  );
