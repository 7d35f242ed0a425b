import { api, type ApiRequestOptions, DEFAULT_API_STALE_TIME, getFrom, useApiQuery } from '@/core/api';

/** What the invitation to allow notifications says; each missing text has a built-in one. */
export interface EnableNotificationContent {
  title?: string;
  content?: string;
  pointsHeader?: string;
  points?: { content: string }[];
}

export const useEnableNotificationQuery = (options?: ApiRequestOptions<EnableNotificationContent>) =>
  useApiQuery<EnableNotificationContent>(
    ['content-enable-notification'],
    getFrom(() => api`/api/v1/content/enable-notification`),
    { ...options, ensureAuthenticated: true, staleTime: DEFAULT_API_STALE_TIME },
  );
