import type { QueryClient } from '@tanstack/react-query';

/** The keys of whatever tells what is owed, left, paid or topped up begin with this: all of it changes together. */
export const moneyKey = ['money'] as const;

/** For money that has moved elsewhere than through a request of the app. */
export const refreshMoney = (cache: QueryClient) => cache.invalidateQueries({ queryKey: moneyKey });
