/*
 * Shows the map of Huawei's kit with the pins as its markers. The target and a fixed starting zoom
 * set the camera, and when the camera comes to rest its middle and zoom are turned into the region
 * that the parent hears of.
 */
import HMSMap, { HMSMarker, MapTypes } from '@hmscore/react-native-hms-map';
import { PixelRatio } from 'react-native';

import type { CameraMapProps } from './types';
import { seenBy, START_ZOOM } from './view';

/**
 * Half of the width and of the height: a marker's middle, not its foot, stands on the coordinate.
 */
const middle: [number, number] = [0.5, 0.5];

/** Its code runs only where it is drawn: other devices have no such views. */
export default function HuaweiMap(props: CameraMapProps) {
  // The inset comes in layout units but the map's padding takes the screen's pixels: 100 becomes
  // 300 at a pixel ratio of 3.
  const { target, pins, onRegionChange, showsPosition, bottomInset } = props;
  const { latitude, longitude } = target;
  return (
    <HMSMap
      style={{ flex: 1 }}
      mapType={MapTypes.NORMAL}
      camera={{ target: { latitude, longitude }, zoom: START_ZOOM }}
      mapPadding={{ top: 0, right: 0, left: 0, bottom: PixelRatio.getPixelSizeForLayoutSize(bottomInset) }}
      myLocationEnabled={showsPosition}
      myLocationButtonEnabled={false}
      onCameraIdle={({ nativeEvent: camera }) => onRegionChange(seenBy(camera.target, camera.zoom))}
    >
      {pins.map((pin) => (
        <HMSMarker
          key={pin.id}
          coordinate={{ latitude: pin.latitude, longitude: pin.longitude }}
          title={pin.title}
          markerAnchor={middle}
          infoWindowAnchor={middle}
          onClick={pin.onPress}
        />
      ))}
    </HMSMap>
  );
}
