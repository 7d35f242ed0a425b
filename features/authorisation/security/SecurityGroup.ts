import { lateScreen, screen } from '@/shell/navigation';

import type { TrustedDevice } from './api/trustedDevices';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SecurityView: undefined;
    SecurityGroup: undefined;
    TwoStepVerificationView: undefined;
    TrustedDevicesListView: undefined;
    TrustedDeviceDetailsView: { device: TrustedDevice };
  }
}

const security = { titleKey: 'ViewTitles:Security' };

/** How the customer signs in, and on what: the security settings and what they open. */
export const securityGroup = [
  screen(
    'SecurityView',
    lateScreen(() => import('./screens/SecurityView').then((m) => m.SecurityView)),
    security,
  ),
  screen(
    'SecurityGroup',
    lateScreen(() => import('./SecurityNavigator').then((m) => m.SecurityNavigator)),
    { headerShown: false },
  ),
  screen(
    'TwoStepVerificationView',
    lateScreen(() => import('./screens/TwoStepVerificationView').then((m) => m.TwoStepVerificationView)),
    security,
  ),
  screen(
    'TrustedDevicesListView',
    lateScreen(() => import('./screens/TrustedDevicesListView').then((m) => m.TrustedDevicesListView)),
    security,
  ),
  screen(
    'TrustedDeviceDetailsView',
    lateScreen(() => import('./screens/TrustedDeviceDetailsView').then((m) => m.TrustedDeviceDetailsView)),
    { titleKey: 'TrustedDevicesListView:Title' },
  ),
];
