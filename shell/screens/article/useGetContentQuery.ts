import { api, DEFAULT_API_STALE_TIME, getFrom, useApiQuery, type ApiRequestOptions } from '@/core/api';

export interface ContentDocument {
  /** The article: a list of blocks as JSON. */
  content?: string;
}

/** An article of the operator's content service. */
export const useGetContentQuery = (id: string, options?: ApiRequestOptions<ContentDocument>) =>
  useApiQuery<ContentDocument>(
    ['v2_content', id],
    getFrom(() => api`/api/v2/content/${id}`),
    { ...options, staleTime: DEFAULT_API_STALE_TIME },
  );
