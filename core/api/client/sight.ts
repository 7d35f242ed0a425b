import type { Query, QueryClient } from '@tanstack/react-query';
import { createContext } from 'react';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** Whether the screen that asks is the one in front. What stands around all screens has no such question. */
      isInFront?: () => boolean;
    };
  }
}

/** The answer of the screen around. Covered screens stay drawn, and need not know of each time that they are covered. */
export const InFrontContext = createContext<(() => boolean) | undefined>(undefined);

/** Whether the customer can see what hangs on this answer. */
export const isInSight = ({ observers }: Pick<Query, 'observers'>) =>
  observers.some(({ options }) => options.meta?.isInFront?.() ?? true);

/** Asks anew for what is in sight, where it is stale or has failed. */
export const lookAgain = (cache: QueryClient) =>
  cache.refetchQueries({ type: 'active', stale: true, predicate: isInSight }, { cancelRefetch: false });
