import { device } from '../simulatedDevice';
import type { BiometricAnswer, Biometrics } from './types';

export type { BiometricAnswer, BiometricLevel, Biometrics, BiometricType } from './types';

export const getBiometrics = (): Promise<Biometrics> =>
  Promise.resolve(
    device.biometrics === 'none'
      ? { hasHardware: false, isEnrolled: false, level: 'none', types: [] }
      : { hasHardware: true, isEnrolled: true, level: 'strong', types: ['fingerprint'] },
  );

export const authenticate = (_prompt: string, _cancelLabel?: string): Promise<BiometricAnswer> =>
  Promise.resolve(
    device.biometrics === 'accepts'
      ? 'accepted'
      : device.biometrics === 'cancelled'
        ? 'cancelled'
        : 'refused',
  );
