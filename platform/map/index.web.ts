export { CameraMap, hasCameraMap } from './CameraMap.web';
export { createClusterer, type MapCluster, type MapPoint } from './clusterer';
export { Map } from './Map.web';
export type * from './types';
