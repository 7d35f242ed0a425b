/*
 * Builds the style rules for the map in its light and dark looks. Both hide the labels of
 * businesses; the light one otherwise keeps the map's own colours, while the dark one recolours it
 * rule by rule.
 */
import type { MapStyleRule } from '@/platform/map';

/**
 * Without a feature type the key is left out altogether, and the rule then applies to all
 * features.
 */
const colour = (featureType: string | undefined, elementType: string, color: string): MapStyleRule => ({
  ...(featureType && { featureType }),
  elementType,
  stylers: [{ color }],
});

/** Other people's shops only hide the operator's. */
const withoutShops: MapStyleRule = {
  featureType: 'poi.business',
  elementType: 'labels',
  stylers: [{ visibility: 'off' }],
};

export const lightMapStyle = [withoutShops];

/**
 * Order matters: later rules override earlier ones, so the general colours come first and the
 * roads, parks and water refine them.
 */
export const darkMapStyle = [
  withoutShops,
  colour(undefined, 'geometry', '#242f3e'),
  colour(undefined, 'labels.text.stroke', '#242f3e'),
  colour(undefined, 'labels.text.fill', '#746855'),
  colour('administrative.locality', 'labels.text.fill', '#d59563'),
  colour('poi', 'labels.text.fill', '#d59563'),
  colour('poi.park', 'geometry', '#263c3f'),
  colour('poi.park', 'labels.text.fill', '#6b9a76'),
  colour('road', 'geometry', '#38414e'),
  colour('road', 'geometry.stroke', '#212a37'),
  colour('road', 'labels.text.fill', '#9ca5b3'),
  colour('road.highway', 'geometry', '#746855'),
  colour('road.highway', 'geometry.stroke', '#1f2835'),
  colour('road.highway', 'labels.text.fill', '#f3d19c'),
  colour('transit', 'geometry', '#2f3948'),
  colour('transit.station', 'labels.text.fill', '#d59563'),
  colour('water', 'geometry', '#17263c'),
  colour('water', 'labels.text.fill', '#515c6d'),
  colour('water', 'labels.text.stroke', '#17263c'),
];
