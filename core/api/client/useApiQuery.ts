/*
 * Ties one query to the request chain, the callbacks and the watch for pending answers. The
 * caller's `select` is applied before `isPending`, a `refetchInterval` rule or `onSuccess` sees an
 * answer, so they all work on what the screen reads and not on what the cache holds.
 */
import { keepPreviousData, type QueryKey, useQuery, useQueryClient } from '@tanstack/react-query';
import { use } from 'react';

import { holdsFor } from './makeStale';
import { defaultApiOptions, enhanceQueryWithDecorators } from './requestChain';
import { InFrontContext, isInSight } from './sight';
import type { ApiEndpointFunction, ApiQueryOptions } from './types';
import { useAnswerCallbacks } from './useAnswerCallbacks';
import { useComesThrough } from './useComesThrough';

/** Fetches an answer through the request chain and keeps it in the data cache under its key. */
export function useApiQuery<TAnswer, TData = TAnswer>(
  key: QueryKey,
  endpoint: ApiEndpointFunction,
  options: ApiQueryOptions<TAnswer, TData> = defaultApiOptions,
) {
  const {
    ensureAuthenticated,
    onSuccess,
    onError,
    keepPreviousData: keeps,
    isPending,
    ...cacheOptions
  } = options;
  const { refetchInterval, select, staleTime = 0 } = cacheOptions;
  const cache = useQueryClient();
  const isInFront = use(InFrontContext);
  const read = select ?? ((answer: TAnswer) => answer as unknown as TData);
  useAnswerCallbacks(key, read, { onSuccess, onError });

  // The caller's options are spread first, so that the functions for `staleTime` and
  // `refetchInterval` below replace the plain values.
  const result = useQuery<TAnswer, unknown, TData>({
    ...cacheOptions,
    meta: { isInFront },
    staleTime: (query) => {
      const { data } = query.state;
      // By now it may have come through, and the operator's message about it may be lost.
      if (data !== undefined && isPending?.(read(data))) return 0;
      // The shorter time wins: with a `staleTime` of 60000 and 5000 from `holdsFor`, the answer is
      // stale after 5000 ms.
      return Math.min(staleTime, holdsFor(cache, query));
    },
    refetchInterval: (query) => {
      const { data, dataUpdateCount } = query.state;
      if (typeof refetchInterval === 'function')
        return refetchInterval(data === undefined ? undefined : read(data), dataUpdateCount);
      // Only a missing interval falls back to `holdsFor`, and just while in sight; a caller's
      // `false` stays and switches repeats off.
      return refetchInterval ?? (isInSight(query) && holdsFor(cache, query));
    },
    placeholderData: keeps ? keepPreviousData : undefined,
    queryKey: key,
    queryFn: enhanceQueryWithDecorators<TAnswer>(key, endpoint, { ensureAuthenticated }),
  });
  useComesThrough(key, result.data !== undefined && isPending?.(result.data) === true);
  return result;
}
