/*
 * Draws the points as an SVG line with a fading area below it, scaled to the measured width of the
 * box. A point's horizontal place comes from its position among POSITIONS slots, its vertical
 * place from its share of the highest amount. The font scale enters the margins, so larger text
 * leaves less room for the line.
 */
import { useId, useState } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg, Text } from 'react-native-svg';

import { formatCurrencyInteger } from '@/core/format';
import { getFontScale } from '@/platform/accessibility';
import { Box, colorValues, useReTheme, useScreenWidth } from '@/ui-kit';

import { POSITIONS, type PaymentsGraphPoint } from './graphPoints';

const HEIGHT = 180;
const TOP = 24;
const LEFT = 28;

/** Amounts over months as a line with the area under it. The scale has two ticks: nothing and the highest amount. */
export function AreaChart({ points }: { points: PaymentsGraphPoint[] }) {
  const { Typography, ExtendedSvgIcon } = useReTheme().components;
  const gradient = useId();
  const screen = useScreenWidth();
  // The screen width serves until onLayout reports the real width of the box.
  const [width, setWidth] = useState(screen.width);

  const fontSize = 14 * Math.min(getFontScale(), 1.6);
  const text = { fontSize, fill: colorValues[Typography.color], fontFamily: 'Qenta_Text-Regular' };
  // Needs at least one point, because Math.max of nothing is -Infinity. PaymentsGraph draws the
  // chart only when there is a first point.
  const highest = Math.floor(Math.max(...points.map(({ y }) => y)));
  const label = formatCurrencyInteger(highest);
  // Leaves room for the amount label, counting 0.6 of the font size for each character. At font
  // size 14 a label of six characters takes 50.4, so a width of 360 gives 297.6.
  const right = width - 12 - label.length * fontSize * 0.6;
  const bottom = HEIGHT - 12 - fontSize * 1.5;

  // At font size 14 bottom is 147, so a point of half the highest amount lies at 147 - 0.5 * 123 =
  // 85.5. Negative amounts are drawn on the base line, and the divisor of at least 1 prevents a
  // division by zero when all amounts are 0.
  const places = points.map(({ x, y }, position) => ({
    label: x,
    x: LEFT + (position * (right - 12 - LEFT)) / (POSITIONS - 1),
    y: bottom - (Math.max(y, 0) / Math.max(highest, 1)) * (bottom - TOP),
  }));
  const line = places.map(({ x, y }) => `${x} ${y}`).join(' L');
  const color = colorValues[ExtendedSvgIcon.contrastGreen];

  return (
    <Box height={HEIGHT} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Svg aria-hidden width={width} height={HEIGHT}>
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={color} stopOpacity={0.6} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Path
          d={`M${places[0]?.x} ${bottom} L${line} L${places.at(-1)?.x} ${bottom} Z`}
          fill={`url(#${gradient})`}
        />
        <Path d={`M${line}`} fill="none" stroke={color} strokeWidth={3} strokeLinejoin="round" />
        {places.map((place, position) => (
          <Text key={position} {...text} x={place.x} y={HEIGHT - 12} textAnchor="middle">
            {place.label}
          </Text>
        ))}
        <Text {...text} x={right} y={TOP + fontSize / 3}>
          {label}
        </Text>
        <Text {...text} x={right} y={bottom + fontSize / 3}>
          {formatCurrencyInteger(0)}
        </Text>
      </Svg>
    </Box>
  );
}
