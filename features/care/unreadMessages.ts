import { api, type ApiRequestOptions, DEFAULT_API_STALE_TIME, getFrom, useApiQuery } from '@/core/api';

export const unreadMessagesKey = ['contact/messages-unread'];

/** How many messages of the contact centre the customer has not read. */
export const useContactUnreadEmailCount = (options?: ApiRequestOptions<{ total?: number }>) =>
  useApiQuery<{ total?: number }>(
    unreadMessagesKey,
    getFrom(() => api`/api/v1/contact/messages?${{ status: 'unread', metaonly: true }}`),
    { ...options, ensureAuthenticated: true, staleTime: DEFAULT_API_STALE_TIME },
  );
