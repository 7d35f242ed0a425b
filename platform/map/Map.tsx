/*
 * Shows a native map and hands its parent one command, animateTo. The region comes in as a prop
 * and goes out through onRegionChange once a movement has ended. Every marker's picture is centred
 * on its coordinate.
 */
import { useImperativeHandle, useRef } from 'react';
import MapView, { Marker } from 'react-native-maps';

import type { MapProps } from './types';

/** A map that fills its place. */
export function Map({ ref, region, markers, onRegionChange, showsPosition, mapStyle }: MapProps) {
  const map = useRef<MapView>(null);
  // An empty dependency list is enough, since map.current is read at the moment of the call;
  // before the map is mounted the call does nothing.
  useImperativeHandle(ref, () => ({ animateTo: (target) => map.current?.animateToRegion(target) }), []);
  return (
    <MapView
      ref={map}
      style={{ flex: 1 }}
      region={region}
      onRegionChangeComplete={onRegionChange}
      showsUserLocation={showsPosition}
      showsMyLocationButton={showsPosition}
      customMapStyle={mapStyle}
    >
      {markers.map(({ id, latitude, longitude, title, picture, onPress }) => (
        <Marker
          key={id}
          coordinate={{ latitude, longitude }}
          anchor={{ x: 0.5, y: 0.5 }}
          title={title}
          onPress={onPress}
        >
          {picture}
        </Marker>
      ))}
    </MapView>
  );
}
