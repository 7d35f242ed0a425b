import { useCallback, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { Box, type BoxProps } from '../components/foundation/Box';
import { Pressable } from '../components/foundation/press/Pressable';
import { colorValues, useReTheme, type ColorName } from '../theme';

export interface IconProps extends Omit<BoxProps, 'children'> {
  /** Palette colour of the icon. */
  fill?: ColorName;
  /** A ready colour; wins over `fill`. */
  colorValue?: string;
  /** Width and height of the drawing. */
  size?: number;
  viewBox?: string;
  preserveAspectRatio?: string;
  svgStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Shows the dot that says "something new". */
  notification?: boolean;
  notificationMarginLeft?: number;
  children?: ReactNode;
}

/** A pressed icon without a name stands in a control that has one: only fingers and pointers find it. */
const silent = { accessible: false, focusable: false, accessibilityRole: undefined };

/** The frame of every icon: a box with the drawing in it. The role and the label are the box's, never the drawing's. */
export function ExtendedSVGIcon({
  onPress,
  children,
  svgStyle,
  viewBox,
  preserveAspectRatio,
  fill,
  size,
  colorValue,
  notification,
  notificationMarginLeft = 35,
  accessibilityLabel,
  accessible,
  accessibilityRole = accessibilityLabel ? 'image' : undefined,
  ...box
}: IconProps) {
  const { contrastGreen, foreground } = useReTheme().components.ExtendedSvgIcon;
  const press = useCallback(() => onPress?.(), [onPress]);
  const side = size || '100%';
  const spoken = { accessible, accessibilityLabel, accessibilityRole };
  const isButton = Boolean(onPress && accessibilityLabel);

  const drawing = (
    <Svg
      aria-hidden
      width={side}
      height={side}
      viewBox={viewBox}
      preserveAspectRatio={preserveAspectRatio}
      fill={colorValue ?? colorValues[fill || foreground]}
      style={svgStyle}
    >
      {children}
    </Svg>
  );

  return (
    <Box {...(isButton ? undefined : spoken)} {...box}>
      {notification && (
        <Svg
          aria-hidden
          width={6}
          height={6}
          viewBox="0 0 6 6"
          style={{ position: 'absolute', top: 0, left: notificationMarginLeft }}
        >
          <Circle cx={3} cy={3} r={3} fill={colorValues[contrastGreen]} />
        </Svg>
      )}
      {onPress ? (
        <Pressable {...(isButton ? spoken : silent)} onPress={press} style={{ width: side, height: side }}>
          {drawing}
        </Pressable>
      ) : (
        drawing
      )}
    </Box>
  );
}
