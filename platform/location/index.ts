import {
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import type { LocationPermission, Position } from './types';

export type { LocationPermission, Position } from './types';

export const getLocationPermission = async (): Promise<LocationPermission> =>
  (await getForegroundPermissionsAsync()).status;

export const requestLocationPermission = async (): Promise<LocationPermission> =>
  (await requestForegroundPermissionsAsync()).status;

/** Null when the device remembers no position. */
export async function getLastKnownPosition(): Promise<Position | null> {
  const found = await getLastKnownPositionAsync();
  return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
}
