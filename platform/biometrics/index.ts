/*
 * Gathers what the phone tells about its biometrics and translates the library's enums into the
 * app's own words.
 */
import {
  AuthenticationType,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

import type { BiometricLevel, Biometrics, BiometricType } from './types';

export type { BiometricLevel, Biometrics, BiometricType } from './types';

/**
 * Partial, since a phone without any lock has no entry here; `getBiometrics` turns that gap into
 * 'none'.
 */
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
  // None of the four questions needs another's answer, so they are asked together; if one fails,
  // the whole call rejects.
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
