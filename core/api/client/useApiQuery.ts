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
  const { ensureAuthenticated, onSuccess, onError, keepPreviousData: keeps, ...cacheOptions } = options;
  const { refetchInterval, select } = cacheOptions;
  const read = select ?? ((answer: TAnswer) => answer as unknown as TData);
  useAnswerCallbacks(key, read, { onSuccess, onError });

  return useQuery<TAnswer, unknown, TData>({
    ...cacheOptions,
    refetchInterval:
      typeof refetchInterval === 'function'
        ? ({ state: { data, dataUpdateCount } }) =>
            refetchInterval(data === undefined ? undefined : read(data), dataUpdateCount)
        : refetchInterval,
    placeholderData: keeps ? keepPreviousData : undefined,
    queryKey: key,
    queryFn: enhanceQueryWithDecorators<TAnswer>(key, endpoint, { ensureAuthenticated }),
  });
}
