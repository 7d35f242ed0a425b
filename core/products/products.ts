import {
  api,
  DEFAULT_API_STALE_TIME,
  getFrom,
  topics,
  useApiQuery,
  type ApiRequestOptions,
  type PackageUsage,
} from '@/core/api';

import type { ProductType } from './ProductType';

export interface PriceList {
  /** "Subscription" is paid by card. */
  type?: string;
  /** In złoty, every month. */
  basePrice?: number;
  discountPrice?: number;
  /** How long the discount lasts: in its unit, or else in days. */
  discountPeriods?: number;
  discountPeriodsUnit?: string;
  /** The price of the first days, and how many these are. */
  activationPrice?: number;
  cycleLength?: number;
}

export interface ProductCategory {
  productType: string;
  /** The operator's own name for the kind. */
  displayName?: string;
  usages?: PackageUsage[];
}

export interface Product {
  productId: string;
  instanceId?: string;
  type: string;
  name: string;
  /** A list in HTML. */
  description?: string;
  /** In the grace period the last payment has failed. Other states belong to no list. */
  status: 'active' | 'grace_period' | 'pending' | 'pending_activation' | 'inactive';
  price?: number;
  freeOfCharge?: boolean;
  /** "Subscription" is paid by card. */
  paymentType?: string;
  /** "one-off" ends by itself. */
  cycleType?: string;
  nextBillingPeriodStatus?: string;
  nextBillingPeriodStatusDate?: string;
  activationDate?: string;
  categories?: ProductCategory[];
  priceList?: PriceList[];
  /** What the customer may do: "activate" or "deactivate". */
  operations?: { name: string; parameters?: object }[];
  masterMsisdn?: string;
  sharedMsisdns?: string[];
}

declare module '@/core/store/handedRecords' {
  interface HandedRecords {
    product: Product;
  }
}

/** An order or its end is under way. */
export const isPendingStatus = (status: Product['status']) =>
  status === 'pending' || status === 'pending_activation';

/** Whether the customer may order the product, or give it up. */
export const isPossible = (operation: 'activate' | 'deactivate', { operations = [] }: Product) =>
  operations.some(({ name }) => name === operation);

/** The beginning of all keys of a number's products. */
export const productsOfNumber = (msisdn: string) => [...topics.products, 'list', msisdn];

/** Without kinds: the key of all products. */
export const productsKey = (msisdn: string, types: readonly ProductType[] = []) => [
  ...productsOfNumber(msisdn),
  types.length > 0 ? JSON.stringify(types) : null,
];

/** What a number has and can have: of some kinds, or of all. */
export const useProductsQuery = (
  msisdn: string,
  types: readonly ProductType[] = [],
  options?: ApiRequestOptions<{ products?: Product[] }>,
) =>
  useApiQuery<{ products?: Product[] }>(
    productsKey(msisdn, types),
    getFrom(() =>
      types.length > 0
        ? api`/api/v1/subscription/${msisdn}/products?${{ productType: types }}`
        : api`/api/v1/subscription/${msisdn}/products`,
    ),
    {
      staleTime: DEFAULT_API_STALE_TIME,
      isPending: ({ products = [] }) => products.some(({ status }) => isPendingStatus(status)),
      ...options,
      enabled: options?.enabled !== false && msisdn !== '',
    },
  );
