import { notifyManager, type QueryClient, type QueryKey } from '@tanstack/react-query';

import { isInSight } from './sight';

/** An order, a payment or a consent takes seconds to come through, and sometimes minutes. */
const SETTLED_AFTER = 120_000;
const FIRST_LOOK = 4000;

const changeKey = ([topic]: QueryKey) => ['changed', topic];

/**
 * After a change, all answers whose keys begin like these are out of date: those in sight are asked for at once, the
 * others when somebody looks at them. An answer that is under way may be from before the change, and does not count.
 */
export const makeStale = (cache: QueryClient, keys: readonly QueryKey[]) =>
  notifyManager.batch(() => {
    keys.forEach((key) => cache.setQueryData(changeKey(key), true));
    const touched = new Set(keys.flatMap((queryKey) => cache.getQueryCache().findAll({ queryKey })));
    for (const query of touched) {
      const isUnderWay = query.state.fetchStatus !== 'idle';
      query.invalidate();
      if (isUnderWay) void query.cancel({ silent: true });
      if (isUnderWay || (query.isActive() && isInSight(query))) query.fetch().catch(() => undefined);
    }
  });

interface Answer {
  queryKey: QueryKey;
  state: { dataUpdatedAt: number; errorUpdatedAt: number };
}

/**
 * How long an answer holds at most, in ms. One from soon after a change holds only for as long again: the change may come
 * through at any moment, and the operator's message about it may not.
 */
export function holdsFor(cache: QueryClient, { queryKey, state }: Answer) {
  const change = cache.getQueryState(changeKey(queryKey));
  const age = Math.max(state.dataUpdatedAt, state.errorUpdatedAt) - (change?.dataUpdatedAt ?? -Infinity);
  return age < SETTLED_AFTER ? Math.max(age, FIRST_LOOK) : Infinity;
}
