/*
 * Lets a map that is steered by a camera use the drawing, which thinks in regions. Once the
 * window's size is known, the target and the starting zoom become a region; each region that the
 * drawing reports goes back as what a camera of that zoom sees.
 */
import { useMemo } from 'react';

import { Drawing } from './Drawing';
import { Pin } from './Pin';
import { Sized } from './Sized';
import type { CameraMapProps } from './types';
import { seenBy, shownFrom, START_ZOOM, zoomOf, type Size } from './view';

/** Hands the drawing's region to a camera, and back. */
function CameraDrawing(props: CameraMapProps & { size: Size }) {
  const { target, pins, bottomInset, onRegionChange, size, ...rest } = props;
  // Kept between renders because the drawing starts afresh from any new region object: without
  // this, a render of the parent would undo the customer's panning.
  const region = useMemo(() => shownFrom(target, START_ZOOM, size), [target, size]);
  return (
    <Drawing
      {...rest}
      size={size}
      lift={bottomInset / 2}
      region={region}
      markers={pins.map((pin) => ({ ...pin, picture: <Pin /> }))}
      onRegionChange={(shown) => onRegionChange(seenBy(shown, zoomOf(shown, size)))}
    />
  );
}

export const CameraMap = (props: CameraMapProps) => (
  <Sized>{(size) => <CameraDrawing {...props} size={size} />}</Sized>
);

export const hasCameraMap = (): boolean => true;
