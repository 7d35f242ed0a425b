import Supercluster, { type ClusterFeature, type PointFeature } from 'supercluster';

import type { MapRegion } from './types';
import { fit, type Size } from './view';

export type MapPoint<Facts extends object> = PointFeature<Facts>;
export type MapCluster = ClusterFeature<object>;

const TILE = 512;
/** What a marker needs for itself and its name, in pixels. */
const ROOM = 80;

/** Joins points that would lie on top of each other in a window of this size. */
export function createClusterer<Facts extends object>(points: MapPoint<Facts>[], window: Size) {
  const index = new Supercluster<Facts, object>({ radius: ROOM, maxZoom: 16 }).load(points);
  const spanAt = (zoom: number) => (360 * window.width) / TILE / 2 ** zoom;

  const leavesOf = (clusterId: number, limit = Infinity): MapPoint<Facts>[] =>
    index.getLeaves(clusterId, limit);

  return {
    /** The points and clusters of a region; a region without extent holds none. */
    within: ({
      latitude,
      longitude,
      latitudeDelta,
      longitudeDelta,
    }: MapRegion): (MapPoint<Facts> | MapCluster)[] => {
      if (!(latitudeDelta > 0 && longitudeDelta > 0)) return [];
      const [x, y] = [longitudeDelta / 2, latitudeDelta / 2];
      return index.getClusters(
        [longitude - x, latitude - y, longitude + x, latitude + y],
        Math.round(Math.log2(spanAt(0) / longitudeDelta)),
      );
    },

    leavesOf,

    /** The region in which a cluster falls apart. */
    expansionOf: (clusterId: number): MapRegion => {
      const places = leavesOf(clusterId).map(({ geometry }) => geometry.coordinates);
      const middle = (axis: 0 | 1) => {
        const values = places.map((place) => place[axis] ?? 0);
        return (Math.min(...values) + Math.max(...values)) / 2;
      };
      const longitudeDelta = spanAt(index.getClusterExpansionZoom(clusterId));
      // No higher than the window: to show all of it, a map would move away, and the points be joined again.
      return fit({ latitude: middle(1), longitude: middle(0), latitudeDelta: 0, longitudeDelta }, window);
    },
  };
}
