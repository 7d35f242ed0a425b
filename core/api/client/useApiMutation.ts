import { type QueryKey, useMutation } from '@tanstack/react-query';

import { defaultApiOptions, enhanceMutationWithDecorators } from './requestChain';
import type { ApiEndpointFunction, ApiMutationOptions } from './types';

/** Sends a change through the request chain. */
export function useApiMutation<TVariables = void, TAnswer = unknown>(
  key: QueryKey,
  endpoint: ApiEndpointFunction<TVariables>,
  options: ApiMutationOptions<TVariables, TAnswer> = defaultApiOptions,
) {
  const { ensureAuthenticated, ...cacheOptions } = options;
  const mutation = useMutation<TAnswer, unknown, TVariables>({
    ...cacheOptions,
    mutationKey: key,
    mutationFn: enhanceMutationWithDecorators<TVariables, TAnswer>(key, endpoint, { ensureAuthenticated }),
  });
  return { ...mutation, isLoading: mutation.isPending };
}
