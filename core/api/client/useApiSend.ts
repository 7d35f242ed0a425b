import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { defaultApiOptions, enhanceMutationWithDecorators } from './requestChain';
import type { ApiEndpointFunction } from './types';

/** A mutation that no screen shows: whoever sends it is not drawn anew when it leaves and when it is answered. */
export function useApiSend<TVariables>(key: QueryKey, endpoint: ApiEndpointFunction<TVariables>) {
  const cache = useQueryClient();
  const [send] = useState(() => {
    const mutationFn = enhanceMutationWithDecorators(key, endpoint, defaultApiOptions);
    return (variables: TVariables) =>
      cache.getMutationCache().build(cache, { mutationKey: key, mutationFn }).execute(variables);
  });
  return send;
}
