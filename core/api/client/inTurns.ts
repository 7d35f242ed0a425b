import type { ApiEndpointFunction } from './types';

/** Has so many requests under way at a time. Those that nobody waits for any more give up their turn. */
export function inTurns(most: number) {
  const waiting: (() => void)[] = [];
  let underWay = 0;

  return (endpoint: ApiEndpointFunction): ApiEndpointFunction =>
    async (context, variables, headers) => {
      const signal = context?.signal;
      if (underWay < most) underWay++;
      else await new Promise<void>((resolve) => waiting.push(resolve));
      try {
        signal?.throwIfAborted();
        return await endpoint(context, variables, headers);
      } finally {
        const next = waiting.shift();
        if (next) next();
        else underWay--;
      }
    };
}
