import { type InfiniteData, type QueryKey, useInfiniteQuery } from '@tanstack/react-query';
import { use } from 'react';

import { enhanceQueryWithDecorators } from './requestChain';
import { InFrontContext } from './sight';
import type { ApiCacheOptions, ApiEndpointFunction } from './types';

interface ApiInfiniteQueryOptions<TPage> extends ApiCacheOptions {
  /** Where the next page is, or nothing after the last one. The endpoint finds it as `pageParam`. */
  getNextPageParam: (lastPage: TPage) => string | undefined;
}

/** An answer in pages. */
export function useApiInfiniteQuery<TPage>(
  key: QueryKey,
  endpoint: ApiEndpointFunction,
  { ensureAuthenticated, ...cacheOptions }: ApiInfiniteQueryOptions<TPage>,
) {
  const isInFront = use(InFrontContext);
  return useInfiniteQuery<TPage, unknown, InfiniteData<TPage>, QueryKey, string | undefined>({
    ...cacheOptions,
    meta: { isInFront },
    initialPageParam: undefined,
    queryKey: key,
    queryFn: enhanceQueryWithDecorators<TPage>(key, endpoint, { ensureAuthenticated }),
  });
}
