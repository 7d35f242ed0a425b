/*
 * Draws the land as an SVG picture that hides itself from screen readers. Outline and cities are
 * placed by the same view and size as the caller's markers, so all of them move together; names
 * that would collide are sorted out before they are drawn.
 */
import { cities, outline } from './poland';
import type { MapRegion, MapStyleRule } from './types';
import { gridLines, keepApart, placeIn, type Size, type Spot } from './view';

interface LandProps {
  view: MapRegion;
  size: Size;
  /** Where something else is drawn: no city is named there. */
  taken: Spot[];
  mapStyle?: MapStyleRule[];
}

/** The country, its big cities and a grid to judge distances by, in the colours that the map's style names. */
export function Land({ view, size, taken, mapStyle }: LandProps) {
  const at = placeIn(view, size);
  // The first rule with both names decides, and of it only the first styler: if that one has no
  // colour, the default is used even if a later rule has one. An undefined feature type finds the
  // rule that names none.
  const colour = (featureType: string | undefined, elementType: string, otherwise: string) =>
    mapStyle?.find((rule) => rule.featureType === featureType && rule.elementType === elementType)
      ?.stylers[0]?.['color'] ?? otherwise;
  const points = outline.map(([longitude, latitude]) => {
    const { x, y } = at(longitude, latitude);
    return `${x.toFixed(1)},${y.toFixed(1)}`;
  });
  // The width is reckoned at 7 pixels a letter, as nothing is measured: a name of six letters
  // takes 42. A larger font below needs larger numbers here, or names would overlap.
  const names = cities.map(([name, longitude, latitude]) => ({
    ...at(longitude, latitude),
    name,
    width: name.length * 7,
    height: 16,
  }));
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
        stroke={colour('road', 'geometry.stroke', '#c9c4b8')}
        strokeWidth={2}
      />
      <path d={gridLines(view, size)} stroke={colour('road', 'geometry', '#e2ddd0')} />
      {keepApart(names, taken).map(({ name, x, y }) => (
        <text
          key={name}
          x={x}
          y={y}
          textAnchor="middle"
          dominantBaseline="middle"
          fontSize={11}
          fontFamily="sans-serif"
          fill={colour('administrative.locality', 'labels.text.fill', '#6b665c')}
        >
          {name}
        </text>
      ))}
    </svg>
  );
}
