import { lateScreen, type ScreenProps } from '@/shell/navigation';

export { useAutomaticLogin } from './automatic/useAutomaticLogin';
export { zorvoCodeScreen } from './business/BusinessGroup';
export { deepLinksConfig } from './links/deepLinksConfig';
export { deepLinksGroup } from './links/DeepLinksGroup';
export { biometricsSetupGroup } from './pin/BiometricsSetupGroup';
export { useBiometrics } from './pin/useBiometrics';
export { useBiometricsInfo } from './pin/useBiometricsInfo';
export { registerAccountResultGroup } from './registration/RegistrationGroup';

export const LoginNavigator = lateScreen<ScreenProps<'LoginNavigator'>>(() =>
  import('./LoginNavigator').then((m) => m.LoginNavigator),
);
