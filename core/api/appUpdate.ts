import { useEffect, useState } from 'react';

import { selectAppVersion, selectHasHuaweiServices, useAppSelector } from '@/core/store';
import { isNewerInStore } from '@/platform/storeVersion';
import { request } from '@/platform/transport';

import { api } from './client/address';
import { LONG_API_STALE_TIME } from './client/constants';
import { useApiQuery } from './client/useApiQuery';

export const appUpdateKey = ['update-application'];

const useUpdateAppQuery = (currentVersion?: string) =>
  useApiQuery<{ updateRequired?: boolean }>(
    appUpdateKey,
    // Every start asks: no line of the log for it.
    (_context, _variables, headers) =>
      request(api`/api/v1/application/update?${{ currentVersion, system: 'android' }}`, { headers }),
    { ensureAuthenticated: false, enabled: Boolean(currentVersion), staleTime: LONG_API_STALE_TIME },
  );

function useStoreUpdate(isAsking: boolean) {
  const [isNewer, setNewer] = useState(false);
  useEffect(() => {
    if (isAsking) isNewerInStore().then(setNewer, (error: unknown) => console.warn('error: ', error));
  }, [isAsking]);
  return isNewer;
}

/**
 * Whether the operator no longer serves this version or, where the store is asked too, that has a newer one. Devices
 * with Huawei's services are never asked to update.
 */
export function useAppUpdate(withStoreCheck = false) {
  const hasHuaweiServices = useAppSelector(selectHasHuaweiServices);
  const appVersion = useAppSelector(selectAppVersion);
  const { data, isLoading, error } = useUpdateAppQuery(appVersion);
  const isNewerInStore = useStoreUpdate(withStoreCheck && Boolean(appVersion) && !hasHuaweiServices);
  return {
    appUpdateRequired: !hasHuaweiServices && (data?.updateRequired === true || isNewerInStore),
    updateAppQueryLoading: isLoading,
    updateAppError: error,
  };
}
