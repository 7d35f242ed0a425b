/*
 * Provides the start region in two steps: Warsaw as soon as the permission question is settled,
 * then the last known position if it was granted and one exists. Until the first step the result
 * is undefined, and the screen shows a spinner.
 */
import { useEffect, useState } from 'react';

import { selectHasHuaweiServices, useAppSelector } from '@/core/store';
import { getLastKnownPosition, requestLocationPermission } from '@/platform/location';
import type { MapRegion } from '@/platform/map';

/** The middle of Warsaw. */
const defaultRegion = {
  latitude: 52.237049,
  longitude: 21.017532,
  latitudeDelta: 0.0922,
  longitudeDelta: 0.0421,
};

/** Where the map begins. It moves to the customer's position as soon as that is known. */
export function useLocation() {
  const hasHuaweiServices = useAppSelector(selectHasHuaweiServices);
  const [start, setStart] = useState<{ region: MapRegion; showsPosition: boolean }>();
  useEffect(() => {
    let isShown = true;
    const find = async () => {
      // A failed request counts as a refusal, so the map still opens, without the customer's
      // position.
      const showsPosition = (await requestLocationPermission().catch(() => 'denied')) === 'granted';
      if (!isShown) return;
      setStart({ region: defaultRegion, showsPosition });
      const position = showsPosition && (await getLastKnownPosition());
      // Checked again after each wait, since the screen may have gone in the meantime. Without a
      // position the default region stays.
      if (!isShown || !position) return;
      const [latitudeDelta, longitudeDelta] = hasHuaweiServices ? [0.09, 0.04] : [0.04, 0.09];
      setStart({ region: { ...position, latitudeDelta, longitudeDelta }, showsPosition });
    };
    find().catch((error: unknown) => console.warn('Error getting last location: ', error));
    return () => {
      isShown = false;
    };
  }, [hasHuaweiServices]);
  return start;
}
