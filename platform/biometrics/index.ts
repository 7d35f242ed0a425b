import {
  authenticateAsync,
  AuthenticationType,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

import type { BiometricAnswer, BiometricLevel, Biometrics, BiometricType } from './types';

export type { BiometricAnswer, BiometricLevel, Biometrics, BiometricType } from './types';

const levels: Partial<Record<SecurityLevel, BiometricLevel>> = {
  [SecurityLevel.SECRET]: 'secret',
  [SecurityLevel.BIOMETRIC_WEAK]: 'weak',
  [SecurityLevel.BIOMETRIC_STRONG]: 'strong',
};
const types: Record<AuthenticationType, BiometricType> = {
  [AuthenticationType.FINGERPRINT]: 'fingerprint',
  [AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [AuthenticationType.IRIS]: 'iris',
};

export async function getBiometrics(): Promise<Biometrics> {
  const [hasHardware, isEnrolled, level, supported] = await Promise.all([
    hasHardwareAsync(),
    isEnrolledAsync(),
    getEnrolledLevelAsync(),
    supportedAuthenticationTypesAsync(),
  ]);
  return {
    hasHardware,
    isEnrolled,
    level: levels[level] ?? 'none',
    types: supported.map((type) => types[type]),
  };
}

const cancellations = ['user_cancel', 'system_cancel', 'app_cancel', 'user_fallback'];

/** The system's own word for giving up is English: name another. */
export async function authenticate(prompt: string, cancelLabel?: string): Promise<BiometricAnswer> {
  const result = await authenticateAsync({
    promptMessage: prompt,
    cancelLabel,
    disableDeviceFallback: true,
    biometricsSecurityLevel: 'strong',
  });
  if (result.success) return 'accepted';
  return cancellations.includes(result.error) ? 'cancelled' : 'refused';
}
