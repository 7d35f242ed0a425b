import type { QueryClient } from '@tanstack/react-query';

import {
  api,
  DEFAULT_API_STALE_TIME,
  getFrom,
  sendTo,
  useApiMutation,
  useApiQuery,
  type ApiMutationOptions,
} from '@/core/api';

interface SevraBoxClient {
  /** "ruvudoru_available" while an account can be linked. */
  crossConnectionAvailability?: string;
}

const clientKey = ['sevra-box-client'];
const clientAddress = () => api`/api/v1/sevrabox/client`;

/** Whether the customer can link a pay-TV account. */
export const useSevraBoxClientQuery = (enabled: boolean) =>
  useApiQuery<SevraBoxClient>(clientKey, getFrom(clientAddress), {
    enabled,
    staleTime: DEFAULT_API_STALE_TIME,
  });

export const refreshSevraBoxClient = (cache: QueryClient) => cache.invalidateQueries({ queryKey: clientKey });

/** The text of the consent under which the app may show pay-TV services. */
export const useSevraBoxConsentQuery = () =>
  useApiQuery<{ content?: string }>(
    ['sevra-box-consent'],
    getFrom(() => api`/api/v1/sevrabox/consent`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );

interface SevraBoxCredentials {
  email: string;
  /** Encrypted. */
  password: string;
}

export const useSevraBoxClientMutation = () =>
  useApiMutation<SevraBoxCredentials>(['useSevraBoxClientMutation-POST'], sendTo('POST', clientAddress));

export const useSevraBoxRemoveConsentMutation = (options: ApiMutationOptions) =>
  useApiMutation(['useSevraBoxRemoveConsentMutation-DELETE'], sendTo('DELETE', clientAddress), options);
