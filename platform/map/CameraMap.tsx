import { lazy, Suspense } from 'react';
import { NativeModules } from 'react-native';

import type { CameraMapProps } from './types';

const HuaweiMap = lazy(() => import('./HuaweiMap'));

/** Only a build with the map-kit key has the map of Huawei's services. */
export const hasCameraMap = (): boolean => Boolean(NativeModules['HMSMapViewModule']);

export const CameraMap = (props: CameraMapProps) => (
  <Suspense>
    <HuaweiMap {...props} />
  </Suspense>
);
