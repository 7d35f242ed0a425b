import { type QueryKey, useQueryClient } from '@tanstack/react-query';

import { makeStale } from './makeStale';
import { defaultApiOptions, enhanceMutationWithDecorators } from './requestChain';
import type { ApiEndpointFunction, ApiMutationOptions, Change } from './types';

/** A change that one request makes. What it makes stale is asked for again whichever screen is open by then. */
export function useApiMutation<TVariables = void, TAnswer = unknown>(
  key: QueryKey,
  endpoint: ApiEndpointFunction<TVariables>,
  { ensureAuthenticated, makesStale = [] }: ApiMutationOptions<TVariables> = defaultApiOptions,
): Change<TVariables, TAnswer> {
  const cache = useQueryClient();
  const send = enhanceMutationWithDecorators<TVariables, TAnswer>(key, endpoint, { ensureAuthenticated });
  return {
    key,
    run: async (variables) => {
      try {
        return await send(variables);
      } finally {
        // Also after a lost answer: the operator may have done it all the same.
        const staleKeys = typeof makesStale === 'function' ? makesStale(variables) : makesStale;
        makeStale(cache, staleKeys);
      }
    },
  };
}
