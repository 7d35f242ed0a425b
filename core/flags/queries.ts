/*
 * Describes and fetches both sets of flags. The account flags have a key that begins with the
 * accounts topic, so they go out of date with it; the offline flags stand outside the topics.
 */
import {
  api,
  DEFAULT_API_STALE_TIME,
  getFrom,
  topics,
  useApiQuery,
  type ApiRequestOptions,
} from '@/core/api';

export interface FeatureFlagEntry {
  id: string;
  /** Some answers write it as text. */
  enabled?: boolean | string | null;
}

export interface AccountFeatureFlags {
  /**
   * The code by which checkFeature finds the account.
   */
  billAccountCode: string;
  featureFlags?: FeatureFlagEntry[];
}

export interface FeatureFlagsResponse {
  accountsList?: AccountFeatureFlags[];
}

export interface OfflineFeatureFlagsResponse {
  featureFlags?: FeatureFlagEntry[];
}

/** The flags asked for before sign-in. */
const OFFLINE_FEATURE_FLAGS = ['showCardRegistration', 'showEsimFlow', 'login-chat'];

/** The flags of each of the customer's accounts. */
export const useFeatureFlagsQuery = (options?: ApiRequestOptions<FeatureFlagsResponse>) =>
  useApiQuery<FeatureFlagsResponse>(
    [...topics.accounts, 'feature-flags'],
    getFrom(() => api`/api/v1/feature-flags`),
    { ...options, ensureAuthenticated: true, staleTime: DEFAULT_API_STALE_TIME },
  );

/**
 * The list of ids is part of the key, so a changed list gets its own cache entry. The sign-in
 * setting comes after the spread, so callers cannot override it.
 */
export const useFeatureFlagOfflineQuery = (options?: ApiRequestOptions<OfflineFeatureFlagsResponse>) =>
  useApiQuery<OfflineFeatureFlagsResponse>(
    ['feature-flag-offline', JSON.stringify(OFFLINE_FEATURE_FLAGS)],
    getFrom(() => api`/api/v1/application/feature-flags?${{ ids: OFFLINE_FEATURE_FLAGS }}`),
    { ...options, ensureAuthenticated: false, staleTime: DEFAULT_API_STALE_TIME },
  );
