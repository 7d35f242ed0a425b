export { useAutomaticLogin } from './automatic/useAutomaticLogin';
export { deepLinksConfig } from './links/deepLinksConfig';
export { deepLinksGroup } from './links/DeepLinksGroup';
export { LoginNavigator } from './LoginNavigator';
export { loginNavigatorMachine } from './machines/loginMachine';
export { biometricsSetupGroup, useBiometrics } from './pin';
export { registerAccountResultGroup } from './registration';
