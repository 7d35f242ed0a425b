export type BiometricLevel = 'none' | 'secret' | 'weak' | 'strong';
export type BiometricType = 'fingerprint' | 'face' | 'iris';

export interface Biometrics {
  hasHardware: boolean;
  isEnrolled: boolean;
  /** The strongest way to unlock that the customer has set up. */
  level: BiometricLevel;
  types: BiometricType[];
}
