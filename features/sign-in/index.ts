/*
 * Gathers what the rest of the app may use of the sign-in. The plain exports load their modules
 * together with this one, while the navigator sits behind a dynamic import.
 */
import { lateScreen, type ScreenProps } from '@/shell/navigation';

export { useAutomaticLogin } from './automatic/useAutomaticLogin';
export { useLateReturn } from './automatic/useLateReturn';
export { zorvoCodeScreen } from './business/BusinessGroup';
export { canConfirm } from './links/confirmationCodeLinks';
export { deepLinksConfig } from './links/deepLinksConfig';
export { deepLinksGroup } from './links/DeepLinksGroup';
export { biometricsSetupGroup } from './pin/BiometricsSetupGroup';
export { useBiometrics } from './pin/useBiometrics';
export { useBiometricsInfo } from './pin/useBiometricsInfo';
export { registerAccountResultGroup } from './registration/RegistrationGroup';

/**
 * The navigator is a named export, so the loader picks it out of the module. A static export of it
 * here would undo the late loading.
 */
export const LoginNavigator = lateScreen<ScreenProps<'LoginNavigator'>>(() =>
  import('./LoginNavigator').then((m) => m.LoginNavigator),
);
