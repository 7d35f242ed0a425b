import { api, getFrom, useApiQuery } from '@/core/api';

/** Where the operator lists the devices that take an eSIM. */
export const useEsimArticleLink = () =>
  useApiQuery<{ url?: string }>(
    ['esim-article-link'],
    getFrom(() => api`/api/v1/e-sim/article-link`),
  );
