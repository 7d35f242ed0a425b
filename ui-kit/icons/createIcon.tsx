import { memo } from 'react';
import { Path } from 'react-native-svg';

import { colorValues, useReTheme, type ColorName, type ReTheme } from '../theme';
import { ExtendedSVGIcon, type IconProps } from './ExtendedSVGIcon';

type Tokens = ReTheme['components'];
type IconToken = keyof Tokens['ExtendedSvgIcon'];
type Source = IconToken | ((tokens: Tokens) => ColorName);
/** Which colour a shape takes. */
export type Paint = (props: IconProps, tokens: Tokens) => string;

export interface Shape {
  d: string;
  paint: Paint;
  /** Width of the line; a shape without one is filled. */
  line?: number;
  /** Fills the inside of the line as well. */
  solid?: boolean;
  /** Where a drawing made for another grid goes: left, top, scale. */
  at?: readonly [x: number, y: number, scale: number];
}

interface Drawing extends Pick<IconProps, 'viewBox' | 'width' | 'height'> {
  shapes: readonly Shape[];
  /** What a caller cannot change. */
  fixed?: IconProps;
  defaultFill?: Source;
  fixedFill?: Source;
}

const look = (source: Source, tokens: Tokens) =>
  typeof source === 'function' ? source(tokens) : tokens.ExtendedSvgIcon[source];

export const palette = (name: ColorName) => () => name;
export const textColor = ({ Typography }: Tokens) => Typography.color;

export const fixed =
  (source: Source): Paint =>
  (_, tokens) =>
    colorValues[look(source, tokens)];
export const fillOr =
  (source: Source): Paint =>
  ({ fill }, tokens) =>
    colorValues[fill || look(source, tokens)];
export const colorOr =
  (source: Source): Paint =>
  (props, tokens) =>
    props.colorValue ?? fillOr(source)(props, tokens);
export const base = colorOr('foreground');

export function createIcon({
  shapes,
  fixed: always,
  defaultFill,
  fixedFill,
  width,
  height,
  viewBox,
}: Drawing) {
  return memo(function Icon(caller: IconProps) {
    const tokens = useReTheme().components;
    const props = { viewBox, ...(caller.size ? {} : { width, height }), ...caller, ...always };
    if (fixedFill) props.fill = look(fixedFill, tokens);
    if (defaultFill) props.fill ||= look(defaultFill, tokens);
    return (
      <ExtendedSVGIcon {...props}>
        {shapes.map(({ d, paint, line, solid, at }) => {
          const color = paint(props, tokens);
          return (
            <Path
              key={d}
              d={d}
              transform={at && [at[2], 0, 0, at[2], at[0], at[1]]}
              {...(line
                ? {
                    fill: solid ? color : 'none',
                    stroke: color,
                    strokeWidth: at ? line / at[2] : line,
                    strokeLinecap: 'round',
                    strokeLinejoin: 'round',
                  }
                : { fill: color })}
            />
          );
        })}
      </ExtendedSVGIcon>
    );
  });
}
