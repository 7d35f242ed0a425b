import { getLastKnownPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

import { hasHuaweiServices } from '../deviceInfo';
import type { LocationPermission, Position } from './types';

export type { LocationPermission, Position } from './types';

export const requestLocationPermission = async (): Promise<LocationPermission> =>
  (await requestForegroundPermissionsAsync()).status;

/** Huawei's devices keep the position where Google's services do not look. */
async function askHuaweiKit() {
  const { default: kit } = await import('@hmscore/react-native-hms-location');
  return kit.FusedLocation.Native.getLastLocation();
}

/** Null when the device remembers no position. */
export async function getLastKnownPosition(): Promise<Position | null> {
  const found = hasHuaweiServices() ? await askHuaweiKit() : (await getLastKnownPositionAsync())?.coords;
  return found ? { latitude: found.latitude, longitude: found.longitude } : null;
}
