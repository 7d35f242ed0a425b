import type { Position } from '../location/types';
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

/** How near a camera is when a map opens. One more is twice as near. */
export const START_ZOOM = 12;

/** What a camera sees of the world around its target. One that does not tell its zoom sees a whole city. */
export function seenBy({ latitude, longitude }: Position, cameraZoom = 10): MapRegion {
  const latitudeDelta = 360 / 2 ** cameraZoom;
  return { latitude, longitude, latitudeDelta, longitudeDelta: latitudeDelta / shrink(latitude) };
}

/** The whole world's width in a window at a camera's zoom 0. */
const WORLD = 256;

/** The region that a window shows when a camera looks at the middle of it. */
export const shownFrom = (target: Position, cameraZoom: number, { width, height }: Size): MapRegion => {
  const perPixel = 360 / WORLD / 2 ** cameraZoom;
  return {
    latitude: target.latitude,
    longitude: target.longitude,
    latitudeDelta: perPixel * height * shrink(target.latitude),
    longitudeDelta: perPixel * width,
  };
};

/** How near the camera is when a window shows this region. */
export const zoomOf = ({ longitudeDelta }: MapRegion, { width }: Size) =>
  Math.log2((360 * width) / WORLD / longitudeDelta);

/** Lines of a grid are at least so many pixels apart. */
const CELL = 56;

/** The lines that run through a region at round degrees, as an SVG path. */
export function gridLines(region: MapRegion, size: Size) {
  const at = placeIn(region, size);
  const roundDegrees = (middle: number, span: number, pixels: number) => {
    const least = (span / pixels) * CELL;
    const power = 10 ** Math.floor(Math.log10(least));
    const step = power * ([1, 2, 5].find((digit) => digit * power >= least) ?? 10);
    const first = Math.ceil((middle - span / 2) / step);
    const last = Math.floor((middle + span / 2) / step);
    return Array.from({ length: last - first + 1 }, (_, line) => (first + line) * step);
  };
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  return [
    ...roundDegrees(longitude, longitudeDelta, size.width).map(
      (x) => `M${at(x, 0).x.toFixed(1)},0v${size.height}`,
    ),
    ...roundDegrees(latitude, latitudeDelta, size.height).map(
      (y) => `M0,${at(0, y).y.toFixed(1)}h${size.width}`,
    ),
  ].join('');
}

/** A place in the window, by its middle, and the room that it takes. */
export interface Spot extends Size {
  x: number;
  y: number;
}

const meet = (a: Spot, b: Spot) =>
  Math.abs(a.x - b.x) * 2 < a.width + b.width && Math.abs(a.y - b.y) * 2 < a.height + b.height;

/** Leaves out what would lie on something else; who comes first stays. */
export const keepApart = <One extends Spot>(spots: One[], taken: Spot[]) =>
  spots.reduce<One[]>(
    (kept, spot) => ([...taken, ...kept].some((other) => meet(other, spot)) ? kept : [...kept, spot]),
    [],
  );
