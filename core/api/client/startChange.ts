import { hashKey, type Mutation, type QueryClient } from '@tanstack/react-query';

import type { Change } from './types';

const answers = new WeakMap<object, Promise<unknown>>();

const identity = (key: unknown, variables: unknown) => hashKey([key, variables]);

/**
 * Sends a change. The same one is never under way twice, however often and from wherever it is asked for: who asks again
 * hears how the first one ends. Another change of the same thing waits its turn, so that the last wish counts.
 */
export function startChange<TVariables, TAnswer>(
  cache: QueryClient,
  { key, run }: Change<TVariables, TAnswer>,
  variables: TVariables,
) {
  const changes = cache.getMutationCache();
  const wanted = identity(key, variables);
  const underWay = changes
    .getAll()
    .find(
      ({ state, options }) =>
        state.status === 'pending' && identity(options.mutationKey, state.variables) === wanted,
    ) as Mutation<TAnswer, unknown, TVariables> | undefined;
  const change =
    underWay ??
    changes.build<TAnswer, unknown, TVariables, unknown>(cache, {
      mutationKey: key,
      mutationFn: (value) => run(value),
      scope: { id: hashKey(key) },
    });
  if (!answers.has(change)) answers.set(change, change.execute(variables));
  return {
    answer: answers.get(change) as Promise<TAnswer>,
    /** False once the session that it belongs to has ended. */
    isKept: () => changes.getAll().some((one) => one === (change as unknown)),
  };
}
