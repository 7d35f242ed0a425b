import { type QueryKey, useQueries } from '@tanstack/react-query';

import { enhanceQueryWithDecorators } from './requestChain';
import type { ApiCacheOptions, ApiEndpointFunction } from './types';

interface ApiQueryDescription<TAnswer, TData> extends ApiCacheOptions {
  select?: (answer: TAnswer) => TData;
  queryKey?: QueryKey;
  queryFn: ApiEndpointFunction;
}

/** Several queries of one kind at once, such as one for each number; results in the same order. */
export const useApiQueries = <TAnswer, TData = TAnswer>(
  descriptions: readonly ApiQueryDescription<TAnswer, TData>[],
) =>
  useQueries({
    queries: descriptions.map(({ ensureAuthenticated, queryKey = [''], queryFn, ...cacheOptions }) => ({
      ...cacheOptions,
      queryKey,
      queryFn: enhanceQueryWithDecorators<TAnswer>(queryKey, queryFn, { ensureAuthenticated }),
    })),
  });
