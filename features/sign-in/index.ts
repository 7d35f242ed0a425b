import { lateScreen, type ScreenProps } from '@/shell/navigation';

export { useAutomaticLogin } from './automatic/useAutomaticLogin';
export { zorvoCodeScreen } from './BusinessGroup';
export { deepLinksConfig } from './links/deepLinksConfig';
export { deepLinksGroup } from './links/DeepLinksGroup';
export { biometricsSetupGroup, useBiometrics, useBiometricsInfo } from './pin';
export { registerAccountResultGroup } from './registration';

export const LoginNavigator = lateScreen<ScreenProps<'LoginNavigator'>>(() =>
  import('./LoginNavigator').then((m) => m.LoginNavigator),
);
