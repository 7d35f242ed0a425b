/*
 * Answers with the browser's position, or with the simulated device's where the app is simulated
 * or the browser has no geolocation.
 */
import { device, isSimulated } from '../simulatedDevice';
import type { LocationPermission, Position } from './types';

export type { LocationPermission, Position } from './types';

/** Asks the browser, which asks the customer; null when either says no. */
const locate = () =>
  new Promise<Position | null>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      () => resolve(null),
      { maximumAge: Infinity, timeout: 5000 },
    ),
  );

export const getLastKnownPosition = (): Promise<Position | null> =>
  isSimulated || !('geolocation' in navigator) ? Promise.resolve(device.location ?? null) : locate();

/**
 * The answer is drawn from the position itself: a browser that finds none within five seconds
 * counts as "denied" too, and "undetermined" does not occur here.
 */
export const requestLocationPermission = async (): Promise<LocationPermission> =>
  (await getLastKnownPosition()) ? 'granted' : 'denied';
