import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import type { ApiRequestOptions } from './client/types';
import { useApiQuery } from './client/useApiQuery';
import { topics } from './topics';

export interface PackageUsage {
  description?: string;
  unlimited?: boolean;
  remaining?: number | string;
  total?: number | string;
  unit?: string;
}

export interface MsisdnPackage {
  /** The kind of product, such as "data". */
  connectionType: string;
  closestExpiryDate?: string;
  usages?: PackageUsage[];
}

export interface MsisdnPackagesSummary {
  packages?: MsisdnPackage[];
}

/** What is left of each package of a number. */
export const useMsisdnDetailsQuery = (msisdn: string, options?: ApiRequestOptions<MsisdnPackagesSummary>) =>
  useApiQuery<MsisdnPackagesSummary>(
    [...topics.products, 'packages', msisdn],
    getFrom(() => api`/api/v1/subscription/${msisdn}/packages/summary`),
    { ...options, enabled: msisdn !== '', staleTime: DEFAULT_API_STALE_TIME },
  );

export interface PackageUsagePeriods {
  unit?: string;
  usages?: { startDate?: string; endDate?: string; used?: number | string }[];
}

/** How much of a package was used, hour by hour or day by day. The dates do not tell cached answers apart. */
export const usePackagesUsageQuery = (
  msisdn: string | undefined,
  connectionType: string | undefined,
  startDate: string,
  endDate: string,
  periods: string,
) =>
  useApiQuery<PackageUsagePeriods>(
    [`subscription/${String(msisdn)}/packages/${String(connectionType)}/usage/${periods}`],
    getFrom(
      () =>
        api`/api/v1/subscription/${msisdn ?? ''}/packages/${connectionType ?? ''}/usages?${{ startDate, endDate, periods }}`,
    ),
    {
      enabled: msisdn !== undefined && connectionType !== undefined,
      staleTime: DEFAULT_API_STALE_TIME,
    },
  );
