import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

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
  screen('SecurityView', () => import('./screens/SecurityView'), security),
  loadedScreen(
    'SecurityGroup',
    lateScreen(() => import('./SecurityNavigator').then((m) => m.SecurityNavigator)),
    { headerShown: false },
  ),
  screen('TwoStepVerificationView', () => import('./screens/TwoStepVerificationView'), security),
  screen('TrustedDevicesListView', () => import('./screens/TrustedDevicesListView'), security),
  screen('TrustedDeviceDetailsView', () => import('./screens/TrustedDeviceDetailsView'), {
    titleKey: 'TrustedDevicesListView:Title',
  }),
];
