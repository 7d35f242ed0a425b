/*
 * Asks the backend whether the running app version must be updated and reduces the answer to a
 * flag with its loading and error state.
 */
import { api, getFrom, LONG_API_STALE_TIME, useApiQuery } from '@/core/api';
import { selectAppVersion, selectHasHuaweiServices, useAppSelector } from '@/core/store';

/**
 * Stays idle until the version is known, and does not require a signed-in customer.
 */
const useUpdateAppQuery = (currentVersion?: string) =>
  useApiQuery<{ updateRequired?: boolean }>(
    ['update-application'],
    getFrom(() => api`/api/v1/application/update?${{ currentVersion, system: 'android' }}`),
    { ensureAuthenticated: false, enabled: Boolean(currentVersion), staleTime: LONG_API_STALE_TIME },
  );

/** Whether the operator still serves this version. Devices with Huawei's services are never asked to update. */
export function useAppUpdate() {
  // This only masks the answer; the request is made on these devices too.
  const hasHuaweiServices = useAppSelector(selectHasHuaweiServices);
  const { data, isLoading, error } = useUpdateAppQuery(useAppSelector(selectAppVersion));
  return {
    appUpdateRequired: data?.updateRequired === true && !hasHuaweiServices,
    updateAppQueryLoading: isLoading,
    updateAppError: error,
  };
}
