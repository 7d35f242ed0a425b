import type { MapRegion } from './types';

export interface Size {
  width: number;
  height: number;
}

/** A degree of longitude is shorter than one of latitude by this factor. */
const shrink = (latitude: number) => Math.cos((latitude * Math.PI) / 180);

/** The region that a window shows when it has to show all of the given one. */
export function fit(region: MapRegion, { width, height }: Size): MapRegion {
  const perPixel = Math.max(
    region.latitudeDelta / height,
    (region.longitudeDelta * shrink(region.latitude)) / width,
  );
  return {
    ...region,
    latitudeDelta: perPixel * height,
    longitudeDelta: (perPixel * width) / shrink(region.latitude),
  };
}

/** Where a place lies in the window. */
export const placeIn =
  (region: MapRegion, { width, height }: Size) =>
  (longitude: number, latitude: number) => ({
    x: ((longitude - region.longitude) / region.longitudeDelta + 0.5) * width,
    y: (0.5 - (latitude - region.latitude) / region.latitudeDelta) * height,
  });

/** The region after the map was pushed by so many pixels. */
export const pan = (region: MapRegion, { width, height }: Size, x: number, y: number): MapRegion => ({
  ...region,
  latitude: Math.min(80, Math.max(-80, region.latitude + (y / height) * region.latitudeDelta)),
  longitude: region.longitude - (x / width) * region.longitudeDelta,
});

/** The region after the map was magnified; less than 1 shows more of the world. */
export function zoom(region: MapRegion, factor: number): MapRegion {
  const latitudeDelta = Math.min(40, Math.max(0.001, region.latitudeDelta / factor));
  return {
    ...region,
    latitudeDelta,
    longitudeDelta: (region.longitudeDelta * latitudeDelta) / region.latitudeDelta,
  };
}
