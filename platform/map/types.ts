import type { ReactNode, Ref } from 'react';

export interface MapRegion {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker {
  id: string;
  latitude: number;
  longitude: number;
  title: string;
  /** What is drawn, centred on the point. */
  picture: ReactNode;
  onPress: () => void;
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

export interface MapProps {
  ref?: Ref<MapHandle>;
  /** The map moves here whenever this changes. */
  region: MapRegion;
  markers: MapMarker[];
  /** The region that the map shows when a movement has ended. */
  onRegionChange: (region: MapRegion) => void;
  showsPosition?: boolean;
  mapStyle?: MapStyleRule[];
}
