export { createClusterer, type MapCluster, type MapPoint } from './clusterer';
export { Map } from './Map';
export type { MapHandle, MapMarker, MapProps, MapRegion, MapStyleRule } from './types';
