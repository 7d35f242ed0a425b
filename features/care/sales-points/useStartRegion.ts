/*
 * Asks for the location permission on mount and turns the last known position, or else a fixed
 * fallback, into a starting region for a map. The region is undefined until that answer comes.
 */
import { useEffect, useState } from 'react';

import { getLastKnownPosition, requestLocationPermission } from '@/platform/location';
import type { MapRegion } from '@/platform/map';

/** The middle of Warsaw. */
const defaultRegion = {
  latitude: 52.237049,
  longitude: 21.017532,
  latitudeDelta: 0.0922,
  longitudeDelta: 0.0421,
};

const findPosition = async () =>
  (await requestLocationPermission()) === 'granted' ? getLastKnownPosition() : null;

/** Where the map begins: around the customer, if the customer lets the app know. */
export function useStartRegion() {
  const [region, setRegion] = useState<MapRegion>();
  useEffect(() => {
    let isShown = true;
    void findPosition()
      .catch(() => null)
      .then((position) => {
        // The permission dialog can outlast the screen, so an answer that comes after unmounting
        // is dropped.
        if (!isShown) return;
        setRegion(position ? { ...position, latitudeDelta: 0.04, longitudeDelta: 0.09 } : defaultRegion);
      });
    return () => {
      isShown = false;
    };
  }, []);
  // Compared by identity, which works because the fallback is stored as the very same object.
  return { region, hasPosition: region !== defaultRegion };
}
