import { type QueryKey, useQuery, useQueryClient } from '@tanstack/react-query';
import { use } from 'react';

import { defaultApiOptions, enhanceQueryWithDecorators } from './requestChain';
import { InFrontContext } from './sight';
import type { ApiEndpointFunction } from './types';

interface ApiQueryDescription {
  queryKey: QueryKey;
  queryFn: ApiEndpointFunction;
}

/** A company may have a thousand numbers. */
export const QUERIES_AT_ONCE = 6;

/**
 * Several queries of one kind, such as one for each number, a few at a time. The answers come together and in the same
 * order; one that fails leaves what was known before, if anything. Once the screen has closed, no more are sent.
 */
export function useApiQueries<TAnswer>(queries: readonly ApiQueryDescription[], staleTime: number) {
  const cache = useQueryClient();
  const isInFront = use(InFrontContext);
  return useQuery({
    queryKey: ['together', ...queries.map(({ queryKey }) => queryKey)],
    enabled: queries.length > 0,
    gcTime: 0,
    meta: { isInFront },
    queryFn: async ({ signal }) => {
      const answers: (TAnswer | undefined)[] = [];
      const waiting = queries.entries();
      const takeTurns = async () => {
        for (const [index, { queryKey, queryFn }] of waiting) {
          if (signal.aborted) return;
          const fetch = enhanceQueryWithDecorators<TAnswer>(queryKey, queryFn, defaultApiOptions);
          answers[index] = await cache
            .fetchQuery({ queryKey, queryFn: fetch, staleTime })
            .catch(() => cache.getQueryData<TAnswer>(queryKey));
        }
      };
      await Promise.all(Array.from({ length: QUERIES_AT_ONCE }, takeTurns));
      return answers;
    },
  });
}
