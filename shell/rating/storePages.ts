import { settings } from '@/core/settings';
import { selectHasHuaweiServices, useAppSelector } from '@/core/store';

export const appGalleryPage = `appmarket://details?id=${settings.appGalleryId}`;

/** The app's page in the store that this device has. */
export const useStorePage = () =>
  useAppSelector(selectHasHuaweiServices) ? appGalleryPage : settings.playStoreUrl;
