import type { ReactNode, Ref } from 'react';

import type { Position } from '../location/types';

export interface MapRegion extends Position {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapPin extends Position {
  id: string;
  title: string;
  onPress: () => void;
}

export interface MapMarker extends MapPin {
  /** What is drawn, centred on the point. */
  picture: ReactNode;
}

/** One rule of Google's style format. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: Record<string, string>[];
}

export interface MapHandle {
  animateTo: (region: MapRegion) => void;
}

interface AnyMapProps {
  /** The region that the map shows when a movement has ended. */
  onRegionChange: (region: MapRegion) => void;
  showsPosition?: boolean;
  /** What a screen reader calls the buttons of the browser's map; a phone's map has gestures instead. */
  zoomNames: { in: string; out: string };
}

export interface MapProps extends AnyMapProps {
  ref?: Ref<MapHandle>;
  /** The map moves here whenever this changes. */
  region: MapRegion;
  markers: MapMarker[];
  mapStyle?: MapStyleRule[];
}

/** A map of Huawei's services: a camera looks at it, and it draws its own pins. */
export interface CameraMapProps extends AnyMapProps {
  /** The camera moves here whenever this changes. */
  target: Position;
  pins: MapPin[];
  /** How much of the lower part may be covered: the target lies in the middle of the rest. */
  bottomInset: number;
}
