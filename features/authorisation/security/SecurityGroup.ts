import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

import type { TrustedDevice } from './api';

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
  screen('SecurityView', () => import('./SecurityView'), security),
  loadedScreen(
    'SecurityGroup',
    lateScreen(() => import('./SecurityNavigator').then((m) => m.SecurityNavigator)),
    { headerShown: false },
  ),
  screen('TwoStepVerificationView', () => import('./TwoStepVerificationView'), security),
  screen('TrustedDevicesListView', () => import('./TrustedDevicesListView'), security),
  screen('TrustedDeviceDetailsView', () => import('./TrustedDeviceDetailsView'), {
    titleKey: 'TrustedDevicesListView:Title',
  }),
];
