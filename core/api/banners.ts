import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import { useApiQuery } from './client/useApiQuery';

export type BannerType = 'NORMAL' | 'TELCO_OFFER';

export interface Banner {
  id: string;
  /** Address of the picture. */
  bannerImage: string;
  /** In seconds. */
  displayTime?: number;
  /** The lowest comes first. */
  priority?: number;
  bannerAltText?: string;
  /** Where a tap leads. */
  bannerAction?: string;
}

export const useBannersQuery = (bannerType: BannerType) =>
  useApiQuery<{ banners?: Banner[] }>(
    ['banners', bannerType],
    getFrom(() => api`/api/v2/banners?${{ bannerType }}`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );
