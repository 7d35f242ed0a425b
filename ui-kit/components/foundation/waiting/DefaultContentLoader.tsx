import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import Svg, { Rect, type RectProps } from 'react-native-svg';

import { colorValues, useReTheme, useScreenWidth } from '../../../theme';
import { Shimmer } from './Shimmer';

export interface ContentLoaderProps {
  /** Shapes that the highlight sweeps over. */
  children?: ReactNode;
  /** Shapes that stand still, such as outlines. */
  beforeMask?: ReactNode;
  viewBox?: string;
  width?: number | string;
  height?: number | string;
  opacity?: number;
  /** Seconds for each sweep. */
  speed?: number;
  backgroundColor?: string;
  foregroundColor?: string;
}

/** The surface of all skeletons: its shapes stand in one colour, and the same shapes in another pass over them. */
export function DefaultContentLoader({
  children,
  beforeMask,
  viewBox,
  width = '100%',
  height = '100%',
  speed = 2,
  ...colors
}: ContentLoaderProps) {
  const { Skeleton } = useReTheme().components;
  const { opacity = Skeleton.opacity, backgroundColor, foregroundColor } = colors;
  const surface = { width, height, viewBox };
  return (
    <View style={{ opacity, height } as ViewStyle} importantForAccessibility="no-hide-descendants">
      {beforeMask ? (
        <View style={{ position: 'absolute', inset: 0 }}>
          <Svg {...surface} fill={colorValues[Skeleton.fill]}>
            {beforeMask}
          </Svg>
        </View>
      ) : null}
      <Svg {...surface} fill={backgroundColor ?? colorValues[Skeleton.background]}>
        {children}
      </Svg>
      <Shimmer speed={speed}>
        <Svg {...surface} fill={foregroundColor ?? colorValues[Skeleton.foreground]}>
          {children}
        </Svg>
      </Shimmer>
    </View>
  );
}

export interface CenteredRectProps extends Omit<RectProps, 'x' | 'width'> {
  width: number;
}

/** A bar in the middle of the screen's width. */
export function CenteredRect(props: CenteredRectProps) {
  const { width } = useScreenWidth();
  return <Rect {...props} x={width / 2 - props.width / 2} />;
}
