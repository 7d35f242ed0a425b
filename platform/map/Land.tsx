import { cities, outline } from './poland';
import type { MapRegion, MapStyleRule } from './types';
import { placeIn, type Size } from './view';

interface LandProps {
  view: MapRegion;
  size: Size;
  mapStyle?: MapStyleRule[];
}

/** The country and its big cities, in the colours that the map's style names. */
export function Land({ view, size, mapStyle }: LandProps) {
  const at = placeIn(view, size);
  const colour = (featureType: string | undefined, elementType: string, otherwise: string) =>
    mapStyle?.find((rule) => rule.featureType === featureType && rule.elementType === elementType)
      ?.stylers[0]?.['color'] ?? otherwise;
  const points = outline.map(([longitude, latitude]) => {
    const { x, y } = at(longitude, latitude);
    return `${x.toFixed(1)},${y.toFixed(1)}`;
  });
  return (
    <svg
      width={size.width}
      height={size.height}
      aria-hidden
      style={{ display: 'block', background: colour('water', 'geometry', '#cfe3ee') }}
    >
      <polygon
        points={points.join(' ')}
        fill={colour(undefined, 'geometry', '#f5f3ee')}
        stroke={colour('road', 'geometry', '#c9c4b8')}
        strokeWidth={2}
      />
      {cities.map(([name, longitude, latitude]) => {
        const { x, y } = at(longitude, latitude);
        return (
          <text
            key={name}
            x={x}
            y={y}
            textAnchor="middle"
            fontSize={11}
            fontFamily="sans-serif"
            fill={colour('administrative.locality', 'labels.text.fill', '#6b665c')}
          >
            {name}
          </text>
        );
      })}
    </svg>
  );
}
