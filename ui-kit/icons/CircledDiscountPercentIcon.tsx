import { Circle, Path } from 'react-native-svg';

import { colorValues, useReTheme, type ColorName } from '../theme';
import { ExtendedSVGIcon, type IconProps } from './ExtendedSVGIcon';
import { glyphs } from './glyphs';

export interface CircledDiscountPercentIconProps extends IconProps {
  /** Colour of the percent sign and of the ring. */
  stroke?: ColorName;
  /** Width of the ring. */
  strokeWidth?: number;
}

/** A percent sign on a disc or in a ring: the caller chooses by `fill`, `stroke` and `strokeWidth`. */
export function CircledDiscountPercentIcon({
  stroke,
  strokeWidth = 0,
  ...props
}: CircledDiscountPercentIconProps) {
  const { foreground, background } = useReTheme().components.ExtendedSvgIcon;
  const line = colorValues[stroke ?? foreground];
  const side = props.width ?? 25;
  return (
    <ExtendedSVGIcon width={side} height={side} {...props} viewBox="0 0 25 25">
      <Circle
        cx={12.5}
        cy={12.5}
        r={12.5 - strokeWidth / 2}
        fill={colorValues[props.fill ?? background]}
        stroke={line}
        strokeWidth={strokeWidth}
      />
      <Path
        d={glyphs.percent}
        transform={[0.7, 0, 0, 0.7, 4.1, 4.1]}
        fill="none"
        stroke={line}
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </ExtendedSVGIcon>
  );
}
