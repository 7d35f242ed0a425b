/*
 * Answers from the simulated device: 'none' means no hardware at all, and any other value an
 * enrolled, strong fingerprint reader.
 */
import { device } from '../simulatedDevice';
import type { Biometrics } from './types';

export type { BiometricLevel, Biometrics, BiometricType } from './types';

export const getBiometrics = (): Promise<Biometrics> =>
  Promise.resolve(
    device.biometrics === 'none'
      ? { hasHardware: false, isEnrolled: false, level: 'none', types: [] }
      : { hasHardware: true, isEnrolled: true, level: 'strong', types: ['fingerprint'] },
  );
