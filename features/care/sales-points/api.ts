import { api, DEFAULT_API_STALE_TIME, getFrom, useApiQuery } from '@/core/api';

export interface SalesPoint {
  id: string | number;
  name?: string;
  /** Street and number. */
  address?: string;
  city?: string;
  postalCode?: string;
  phoneNumber?: string;
  latitude?: number;
  longitude?: number;
  /** Opening hours; closed without any. */
  mondayToFridayHours?: string;
  saturdayHours?: string;
  sundayHours?: string;
}

/** Street, number and city, as far as they are known. */
export const addressOf = ({ address, city }: SalesPoint) => [address, city].filter(Boolean).join(', ');

export const useSalesPointsQuery = () =>
  useApiQuery<{ salesPoints?: SalesPoint[] }>(
    ['GET', 'SalesPoints'],
    getFrom(() => api`/api/v1/tarvik/sales-points`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );
