export { CameraMap, hasCameraMap } from './CameraMap';
export { createClusterer, type MapCluster, type MapPoint } from './clusterer';
export { Map } from './Map';
export type * from './types';
