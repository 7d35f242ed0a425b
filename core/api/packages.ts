import { api } from './address';
import { DEFAULT_API_STALE_TIME } from './constants';
import { getFrom } from './requests';
import type { ApiRequestOptions } from './types';
import { useApiQuery } from './useApiQuery';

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
    [`${msisdn}-details`],
    getFrom(() => api`/api/v1/subscription/${msisdn}/packages/summary`),
    { ...options, enabled: msisdn !== '', staleTime: DEFAULT_API_STALE_TIME },
  );
