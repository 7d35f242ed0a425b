/*
 * Splits the options between the request chain and the cache library: the sign-in demand goes into
 * the fetch function, the callbacks to their own hook, and the rest to useQuery. The key and fetch
 * function are set after the spread, so no option can replace them.
 */
import { keepPreviousData, type QueryKey, useQuery } from '@tanstack/react-query';

import { defaultApiOptions, enhanceQueryWithDecorators } from './requestChain';
import type { ApiEndpointFunction, ApiQueryOptions } from './types';
import { useAnswerCallbacks } from './useAnswerCallbacks';

/** Fetches an answer through the request chain and keeps it in the data cache under its key. */
export function useApiQuery<TAnswer, TData = TAnswer>(
  key: QueryKey,
  endpoint: ApiEndpointFunction,
  options: ApiQueryOptions<TAnswer, TData> = defaultApiOptions,
) {
  useAnswerCallbacks(key, options);
  const { ensureAuthenticated, keepPreviousData: keeps, onSuccess, onError, ...cacheOptions } = options;
  return useQuery<TAnswer, unknown, TData>({
    ...cacheOptions,
    placeholderData: keeps ? keepPreviousData : undefined,
    queryKey: key,
    queryFn: enhanceQueryWithDecorators<TAnswer>(key, endpoint, { ensureAuthenticated }),
  });
}
