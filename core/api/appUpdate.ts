import { selectAppVersion, selectHasHuaweiServices, useAppSelector } from '@/core/store';

import { api } from './client/address';
import { LONG_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import { useApiQuery } from './client/useApiQuery';

const useUpdateAppQuery = (currentVersion?: string) =>
  useApiQuery<{ updateRequired?: boolean }>(
    ['update-application'],
    getFrom(() => api`/api/v1/application/update?${{ currentVersion, system: 'android' }}`),
    { ensureAuthenticated: false, enabled: Boolean(currentVersion), staleTime: LONG_API_STALE_TIME },
  );

/** Whether the operator still serves this version. Devices with Huawei's services are never asked to update. */
export function useAppUpdate() {
  const hasHuaweiServices = useAppSelector(selectHasHuaweiServices);
  const { data, isLoading, error } = useUpdateAppQuery(useAppSelector(selectAppVersion));
  return {
    appUpdateRequired: data?.updateRequired === true && !hasHuaweiServices,
    updateAppQueryLoading: isLoading,
    updateAppError: error,
  };
}
