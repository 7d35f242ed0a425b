export { biometricsSetupGroup } from './BiometricsSetupGroup';
export { pinLoginGroup } from './PinLoginGroup';
export { useBiometrics } from './useBiometrics';
export { useBiometricsInfo } from './useBiometricsInfo';
