import { api, getFrom, LONG_API_STALE_TIME, useApiQuery } from '@/core/api';

interface MaintenanceInfo {
  maintenanceMode?: boolean;
  /** Takes the place of the screen's own text. */
  message?: string;
}

const useServiceWorkQuery = () =>
  useApiQuery<MaintenanceInfo>(
    ['service-work'],
    getFrom(() => api`/api/v1/maintenance-info`),
    { ensureAuthenticated: false, staleTime: LONG_API_STALE_TIME },
  );

/** Whether the operator has closed the app for a while. */
export function useServiceWork() {
  const { data, isLoading, isError } = useServiceWorkQuery();
  return {
    displayServiceWork: data?.maintenanceMode ?? false,
    isServiceWorkLoading: isLoading,
    isServiceWorkError: isError,
    message: data?.message,
  };
}
