import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { AppState } from 'react-native';

import { onNetworkChange } from '@/platform/network';

import { isInSight } from './sight';

focusManager.setEventListener((setInFront) => {
  const subscription = AppState.addEventListener('change', (state) => setInFront(state === 'active'));
  return () => subscription.remove();
});
onlineManager.setEventListener((setOnline) =>
  onNetworkChange(({ isInternetReachable }) => setOnline(isInternetReachable !== false)),
);

/**
 * A server-data cache with the app's rules: no retries, no pause while offline. What is in sight is asked for anew when
 * the app or the connection comes back, unless it is fresh.
 */
export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: {
        retry: false,
        refetchOnWindowFocus: isInSight,
        refetchOnReconnect: isInSight,
        networkMode: 'always',
      },
      mutations: { networkMode: 'always' },
    },
  });

/** The one cache of the running app, also for code outside screens. */
export const queryClient = createQueryClient();
