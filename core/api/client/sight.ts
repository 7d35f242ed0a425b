import type { Query, QueryClient } from '@tanstack/react-query';
import { createContext } from 'react';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** Whether the screen that asks is the one in front. Absent for what is drawn outside all screens. */
      isInFront?: () => boolean;
    };
  }
}

/** `isInFront` for all that a screen asks. A function: a value would draw the screen anew each time it is covered. */
export const InFrontContext = createContext<(() => boolean) | undefined>(undefined);

/** Whether the customer can see what hangs on this answer. */
export const isInSight = ({ observers }: Pick<Query, 'observers'>) =>
  observers.some(({ options }) => options.meta?.isInFront?.() ?? true);

/** Asks anew for what is in sight, where it is stale or has failed. */
export const lookAgain = (cache: QueryClient) =>
  cache.refetchQueries({ type: 'active', stale: true, predicate: isInSight }, { cancelRefetch: false });
