import { type MutationOptions, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { defaultApiOptions, enhanceMutationWithDecorators } from './requestChain';
import type { ApiEndpointFunction } from './types';

/** Sends what is no change of the customer's, such as reports. No screen is drawn anew for it. */
export function useApiSend<TVariables>(
  key: QueryKey,
  endpoint: ApiEndpointFunction<TVariables>,
  retry?: MutationOptions['retry'],
) {
  const cache = useQueryClient();
  const [send] = useState(() => {
    const mutationFn = enhanceMutationWithDecorators(key, endpoint, defaultApiOptions);
    return (variables: TVariables) =>
      cache.getMutationCache().build(cache, { mutationKey: key, mutationFn, retry }).execute(variables);
  });
  return send;
}
