/*
 * Fetches the recommended products under a key that extends the products topic. Both parts of an
 * entry are optional, so a reader has to cope with either missing.
 */
import { api, DEFAULT_API_STALE_TIME, getFrom, topics, useApiQuery } from '@/core/api';
import type { Product } from '@/core/products';

export interface ProductRecommendation {
  product?: Product;
  /** The numbers that it is meant for. */
  msisdnList?: string[];
}

export const useRecommendedProducts = () =>
  useApiQuery<{ recommendedProducts?: ProductRecommendation[] }>(
    [...topics.products, 'recommendations'],
    getFrom(() => api`/api/v1/subscription/products/recommendations`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );
