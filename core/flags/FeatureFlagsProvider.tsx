/*
 * Runs two flag queries, one for the customer's accounts and one that needs no sign-in, and shares
 * readers over both answers through a context.
 */
import { createContext, type PropsWithChildren, useMemo } from 'react';

import { selectIsDeviceAuthorizationNeeded, selectLoggedIn, useAppSelector } from '@/core/store';

import { createFlagReaders } from './flagReaders';
import { type FeatureFlagsResponse, useFeatureFlagOfflineQuery, useFeatureFlagsQuery } from './queries';

interface FeatureFlagsValue extends ReturnType<typeof createFlagReaders> {
  /** True until the first answers are there. */
  isLoading: boolean;
  data?: FeatureFlagsResponse;
}

/**
 * Null outside the provider, so whoever reads the context has to handle that.
 */
export const FeatureFlagsCtx = createContext<FeatureFlagsValue | null>(null);

/** Fetches what the operator switches on and off. */
export function FeatureFlagsProvider({ children }: PropsWithChildren) {
  const loggedIn = useAppSelector(selectLoggedIn);
  const isDeviceAuthorizationNeeded = useAppSelector(selectIsDeviceAuthorizationNeeded);
  // A disabled query does not count as loading, so before sign-in only the offline flags are
  // waited for.
  const online = useFeatureFlagsQuery({ enabled: loggedIn && !isDeviceAuthorizationNeeded });
  const offline = useFeatureFlagOfflineQuery();

  const isLoading = online.isLoading || offline.isLoading;
  // Without the memo each drawing would make a new value and redraw all readers of the context.
  const value = useMemo(
    () => ({ isLoading, data: online.data, ...createFlagReaders(online.data, offline.data) }),
    [isLoading, online.data, offline.data],
  );

  return <FeatureFlagsCtx.Provider value={value}>{children}</FeatureFlagsCtx.Provider>;
}
