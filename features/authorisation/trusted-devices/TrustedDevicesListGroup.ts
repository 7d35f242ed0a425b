import { screen } from '@/shell/navigation';

import type { TrustedDevice } from './api';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    TrustedDevicesListView: undefined;
    TrustedDeviceDetailsView: { device: TrustedDevice };
  }
}

/** Where the customer need not prove who signs in, and the way to change that. */
export const trustedDevicesListGroup = [
  screen('TrustedDevicesListView', () => import('./TrustedDevicesListView'), {
    titleKey: 'ViewTitles:Security',
  }),
  screen('TrustedDeviceDetailsView', () => import('./TrustedDeviceDetailsView'), {
    titleKey: 'TrustedDevicesListView:Title',
  }),
];
