/*
 * Turns the description of a drawing into an icon component. When drawn, the component first
 * settles size, view box and fill on its own copy of the caller's props; only then do the paints
 * pick colours from those props and the theme's tokens. Shapes are drawn in list order, later ones
 * on top.
 */
import { memo } from 'react';
import { Path } from 'react-native-svg';

import { useReTheme } from '../theme';
import { ExtendedSVGIcon, type IconProps } from './ExtendedSVGIcon';
import { look, type Source } from './paint';
import type { Shape } from './shapes';

interface Drawing {
  viewBox: string;
  /** Width and height where the caller gives none. */
  size?: readonly [width: number, height: number];
  shapes: readonly Shape[];
  /** The caller may put a view box of his own in place of the drawing's. */
  isViewBoxFree?: boolean;
  isSizeFixed?: boolean;
  defaultFill?: Source;
  fixedFill?: Source;
}

/** Makes the component of one icon. */
export function createIcon({ viewBox, size, shapes, ...rules }: Drawing) {
  const measures = size && { width: size[0], height: size[1] };

  return memo(function Icon(caller: IconProps) {
    const tokens = useReTheme().components;
    // A `size` switches the usual measures off, but 0 is falsy and leaves them on; a width or
    // height from the caller comes later and wins.
    const props: IconProps = { ...(caller.size ? undefined : measures), ...caller };
    if (!rules.isViewBoxFree || !caller.viewBox) props.viewBox = viewBox;
    if (rules.isSizeFixed) Object.assign(props, measures, { size: undefined });
    if (rules.defaultFill) props.fill ||= look(rules.defaultFill, tokens);
    if (rules.fixedFill) props.fill = look(rules.fixedFill, tokens);

    return (
      <ExtendedSVGIcon {...props}>
        {shapes.map(({ d, paint, line, isSolid, at: [x, y, scale] = [0, 0, 1] }) => {
          const color = paint(props, tokens);
          // The transform scales the line too, so it is divided first: a line of 2 at scale 0.5
          // becomes 4 and shows as 2.
          const stroke = line && {
            stroke: color,
            strokeWidth: line / scale,
            strokeLinecap: 'round' as const,
            strokeLinejoin: 'round' as const,
          };
          return (
            <Path
              key={d}
              d={d}
              transform={[scale, 0, 0, scale, x, y]}
              fill={line && !isSolid ? 'none' : color}
              {...stroke}
            />
          );
        })}
      </ExtendedSVGIcon>
    );
  });
}
