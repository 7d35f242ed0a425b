/*
 * Listens to the whole query cache and passes on the events of one key, told apart by its hash.
 */
import { hashKey, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { ApiRequestOptions } from './types';

/** The data cache tells nobody when a query has been answered. This does: once per answer, while mounted. */
export function useAnswerCallbacks<TAnswer, TData>(
  key: QueryKey,
  read: (answer: TAnswer) => TData,
  { onSuccess, onError }: ApiRequestOptions<TData>,
) {
  const cache = useQueryClient().getQueryCache();
  const isListening = Boolean(onSuccess ?? onError);
  // False when neither callback is given; the effect then takes out no subscription.
  const hash = isListening && hashKey(key);

  // Effect events see the callbacks of the latest render, so new ones need no new subscription.
  const succeeded = useEffectEvent((answer: TAnswer) => onSuccess?.(read(answer)));
  const failed = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    if (!hash) return;
    return cache.subscribe((event) => {
      if (event.type !== 'updated' || event.query.queryHash !== hash) return;
      const { action } = event;
      // `manual` marks data written with `setQueryData`, which is no answer from the operator.
      if (action.type === 'success' && !action.manual) succeeded(event.query.state.data as TAnswer);
      if (action.type === 'error') failed(action.error);
    });
  }, [cache, hash]);
}
