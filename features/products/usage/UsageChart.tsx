/*
 * Draws the bars as SVG, with all positions worked out anew on each render from the width, the
 * font scale and the highest amount. The longest text of the scale decides how much room the right
 * side takes, and the rest is split into equal slots, one for each bar. The shade is drawn last,
 * so it lies over the first slots.
 */
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Line, Rect, Svg, Text } from 'react-native-svg';

import { getFontScale } from '@/platform/accessibility';
import { Box, colorValues, defaultFontFamily, useReTheme, useScreenWidth } from '@/ui-kit';

import { getTicks } from './getTicks';

export interface UsageBar {
  y: number;
  /** Empty where there is no room for one. */
  label: string;
}

interface UsageChartProps {
  bars: readonly UsageBar[];
  /** How many of the first bars lie under a shade. */
  shaded?: number;
}

const HEIGHT = 280;
const TOP = 24;
const LEFT = 10;

/** Amounts as bars, with their scale on the right. */
export function UsageChart({ bars, shaded = 0 }: UsageChartProps) {
  const { color, contrastGreen } = useReTheme().components.Typography;
  const screen = useScreenWidth();
  // The width of the screen serves until onLayout reports that of the box.
  const [width, setWidth] = useState(screen.width);

  // Larger type stops at 1.6 times, 22.4, because the height of the chart is fixed.
  const fontSize = 14 * Math.min(getFontScale(), 1.6);
  const text = { fontSize, fill: colorValues[color], fontFamily: defaultFontFamily };
  const grid = { stroke: colorValues.darkBlueTwo, strokeWidth: 0.5 };

  // There must be at least one bar, as the maximum of nothing is -Infinity.
  const ticks = getTicks(Math.max(...bars.map(({ y }) => y)));
  // Zero and ticks from 10 up have no decimals: 0, 50, 100, but 0, 0.5, 1.0.
  const scale = ticks.map((tick) => tick.toFixed(tick >= 10 || tick === 0 ? 0 : 1));
  // A character counts as 0.6 of the font size. With width 360, size 14 and three characters this
  // is 360 - 12 - 25.2 = 322.8.
  const right = width - 12 - Math.max(...scale.map(({ length }) => length)) * fontSize * 0.6;
  const bottom = HEIGHT - 8 - fontSize * 1.5;
  // The highest tick takes the full height. At size 14 bottom is 251, so on a scale up to 4 an
  // amount of 2 is 227 * 2 / 4 = 113.5 high.
  const heightOf = (amount: number) => ((bottom - TOP) * amount) / (ticks.at(-1) ?? 1);
  const slot = (right - 8 - LEFT) / bars.length;
  const centerOf = (position: number) => LEFT + slot * (position + 0.5);
  // In large type the days of a week would run into each other.
  const labels = bars.map(({ label }) => label).filter(Boolean);
  const room = (right - 8 - LEFT) / labels.length;
  // At width 360 and size 22.4, with three characters in the scale, seven labels have 41.4 each.
  // Three-letter labels then shrink to 41.4 / 1.95, about 21.2.
  const labelSize = Math.min(fontSize, room / (0.65 * Math.max(...labels.map(({ length }) => length))));

  // Below another screen a browser gives it no width.
  const fit = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width || width);

  return (
    <Box height={HEIGHT} onLayout={fit}>
      <Svg aria-hidden width={width} height={HEIGHT}>
        {ticks.map((tick, position) => {
          const y = bottom - heightOf(tick);
          return [
            <Line key={`line ${tick}`} {...grid} x1={LEFT} x2={right - 8} y1={y} y2={y} />,
            <Text key={`text ${tick}`} {...text} x={right} y={y + fontSize / 3}>
              {scale[position]}
            </Text>,
          ];
        })}
        {bars.map(({ label }, position) => {
          const center = centerOf(position);
          // The first and last bars get a line even without a label.
          const isMarked = label !== '' || position === 0 || position === bars.length - 1;
          return (
            isMarked && (
              <Line key={`line ${position}`} {...grid} x1={center} x2={center} y1={TOP} y2={bottom} />
            )
          );
        })}
        {bars.map(({ y, label }, position) => {
          const center = centerOf(position);
          return [
            <Rect
              key={`bar ${position}`}
              x={center - slot * 0.3}
              y={bottom - heightOf(y)}
              width={slot * 0.6}
              height={heightOf(y)}
              fill={colorValues[contrastGreen]}
            />,
            label !== '' && (
              <Text
                key={`text ${position}`}
                {...text}
                fontSize={labelSize}
                x={center}
                y={HEIGHT - 8}
                textAnchor="middle"
              >
                {label}
              </Text>
            ),
          ];
        })}
        <Rect
          x={LEFT}
          y={TOP}
          width={slot * shaded}
          height={bottom - TOP}
          fill={colorValues.greyFour}
          fillOpacity={0.4}
        />
      </Svg>
    </Box>
  );
}
