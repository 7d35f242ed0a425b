/*
 * Keeps two regions, the one in view and the one last searched, and derives the shops from the
 * latter. `search` copies the first to the second, and `isSearched` tells whether they are equal.
 * `expand` only returns the region where a cluster splits: the caller has to move the map there,
 * and the report of that move triggers the search.
 */
import { useMemo, useRef, useState } from 'react';
import { Dimensions } from 'react-native';

import { createClusterer, type MapCluster, type MapPoint, type MapRegion } from '@/platform/map';

import type { SalesPoint } from '../api/salesPoints';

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
    // Shops lacking a coordinate cannot be placed and are left out; 0 counts as lacking too.
    if (!latitude || !longitude) return [];
    const geometry = { type: 'Point' as const, coordinates: [longitude, latitude] };
    return [{ type: 'Feature', geometry, properties: point }];
  });

/** Finds the shops of the area that the customer chose. Moving the map alone changes nothing: one has to ask. */
export function useAreaSearch(points: SalesPoint[]) {
  // Undefined until the map first reports a region. Until then `isSearched` is false and `search`
  // does nothing.
  const [visible, setVisible] = useState<MapRegion>();
  const [searched, setSearched] = useState(nowhere);
  // Makes the next reported region count as searched, once. It is a ref because nothing drawn
  // depends on it.
  const searchesNext = useRef(false);

  const clusterer = useMemo(
    () => createClusterer(toPlaces(points), Dimensions.get('window').width),
    [points],
  );
  const found = useMemo(() => clusterer.within(searched), [clusterer, searched]);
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
    isSearched: Boolean(visible && isSame(visible, searched)),
    search: () => {
      if (visible) setSearched(visible);
    },
    onRegionChange: (region: MapRegion) => {
      setVisible(region);
      if (searchesNext.current) setSearched(region);
      searchesNext.current = false;
    },
    firstOf: (cluster: MapCluster) => clusterer.leavesOf(cluster.properties.cluster_id, 1)[0]?.properties,
    /** Where a cluster falls apart. The map is about to go there, and its shops are wanted. */
    expand: (cluster: MapCluster) => {
      searchesNext.current = true;
      return clusterer.expansionOf(cluster.properties.cluster_id);
    },
  };
}
