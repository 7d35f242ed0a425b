/*
 * Describes a sales point as the backend delivers it and fetches the whole list, which is then
 * reused for the default stale time.
 */
import { api, DEFAULT_API_STALE_TIME, getFrom, useApiQuery } from '@/core/api';

export interface SalesPoint {
  id: string | number;
  name: string;
  /** Street and number. */
  address: string;
  city: string;
  postalCode: string;
  phoneNumber: string;
  /**
   * Either coordinate may be missing, so check both before placing a point on a map.
   */
  latitude?: number;
  longitude?: number;
  /** Opening hours; closed without any. */
  mondayToFridayHours?: string;
  saturdayHours?: string;
  sundayHours?: string;
}

export const useSalesPointsQuery = () =>
  useApiQuery<{ salesPoints?: SalesPoint[] }>(
    ['GET', 'SalesPoints'],
    getFrom(() => api`/api/v1/tarvik/sales-points`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );
