import { QueryClient } from '@tanstack/react-query';

/** A server-data cache with the app's rules: no retries, no pause while offline, no refetch on return. */
export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: { retry: false, refetchOnWindowFocus: false, networkMode: 'always' },
      mutations: { networkMode: 'always' },
    },
  });

/** The one cache of the running app, also for code outside screens. */
export const queryClient = createQueryClient();
