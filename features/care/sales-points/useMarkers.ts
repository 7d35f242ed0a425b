/*
 * Groups the shops into clusters and finds those in the searched region, which changes only on
 * request. The map reports its moves through `onRegionChange`, `search` adopts the region in view,
 * and `expand` searches where a cluster splits. `found` feeds the markers, and `nearby` is the
 * same result with the clusters opened up, for the list.
 */
import { useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import {
  createClusterer,
  type MapCluster,
  type MapHandle,
  type MapPoint,
  type MapRegion,
} from '@/platform/map';

import type { SalesPoint } from './api';

/**
 * Stands for no search so far. It has no extent and so differs from a real region, which makes the
 * first press of the button a search.
 */
const nowhere: MapRegion = { latitude: 0, longitude: 0, latitudeDelta: 0, longitudeDelta: 0 };

const isSame = (a: MapRegion, b: MapRegion) =>
  a.latitude === b.latitude &&
  a.longitude === b.longitude &&
  a.latitudeDelta === b.latitudeDelta &&
  a.longitudeDelta === b.longitudeDelta;

export const isCluster = (found: MapPoint<SalesPoint> | MapCluster): found is MapCluster =>
  'cluster_id' in found.properties;

const toPlaces = (points: SalesPoint[]) =>
  points.flatMap((point): MapPoint<SalesPoint>[] => {
    const { latitude, longitude } = point;
    if (!latitude || !longitude) return [];
    // GeoJSON puts longitude first; the markers read it back in that order.
    const geometry = { type: 'Point' as const, coordinates: [longitude, latitude] };
    return [{ type: 'Feature', geometry, properties: point }];
  });

/** Finds the shops of the area that the customer chose. Moving the map alone changes nothing: one has to ask. */
export function useMarkers(points: SalesPoint[], start: MapRegion) {
  // `start` counts only on the first render; later regions arrive through `onRegionChange`.
  const [visible, setVisible] = useState(start);
  const [searched, setSearched] = useState(nowhere);
  const searchesNext = useRef(false);

  const { width, height } = useWindowDimensions();
  const clusterer = useMemo(
    () => createClusterer(toPlaces(points), { width, height }),
    [points, width, height],
  );
  const found = useMemo(() => clusterer.within(searched), [clusterer, searched]);
  // One cluster of 3 and one single shop in `found` give 4 entries here.
  const nearby = useMemo(
    () =>
      found
        .flatMap((one) => (isCluster(one) ? clusterer.leavesOf(one.properties.cluster_id) : one))
        .map(({ properties }) => properties),
    [clusterer, found],
  );

  return {
    found,
    nearby,
    isSearched: isSame(visible, searched),
    search: () => setSearched(visible),
    onRegionChange: (region: MapRegion) => {
      setVisible(region);
      if (searchesNext.current) setSearched(region);
      searchesNext.current = false;
    },
    firstOf: (cluster: MapCluster) => clusterer.leavesOf(cluster.properties.cluster_id, 1)[0]?.properties,
    /** Searches where a cluster falls apart. A map that can be moved goes there. */
    expand: (cluster: MapCluster, map: MapHandle | null) => {
      const region = clusterer.expansionOf(cluster.properties.cluster_id);
      setSearched(region);
      // The map may settle on a slightly different region than asked for. Searching the reported
      // one keeps both regions exactly equal, as `isSame` demands. With no map to move, no report
      // is awaited.
      searchesNext.current = map !== null;
      map?.animateTo(region);
    },
  };
}
