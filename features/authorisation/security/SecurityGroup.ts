import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

import { trustedDevicesListGroup } from '../trusted-devices/TrustedDevicesListGroup';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SecurityView: undefined;
    SecurityGroup: undefined;
    TwoStepVerificationView: undefined;
  }
}

const security = { titleKey: 'ViewTitles:Security' } as const;

/** How the customer signs in, and on what: the security settings and what they open. */
export const securityGroup = [
  screen('SecurityView', () => import('./SecurityView'), security),
  loadedScreen(
    'SecurityGroup',
    lateScreen(() => import('./SecurityNavigator').then((m) => m.SecurityNavigator)),
    { headerShown: false },
  ),
  screen('TwoStepVerificationView', () => import('./TwoStepVerificationView'), security),
  ...trustedDevicesListGroup,
];
