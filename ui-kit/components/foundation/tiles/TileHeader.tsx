/*
 * Lays out an optional icon, the content and an action at the end in one row. Only with `onPress`
 * does the row become a button and get a chevron by default.
 */
import type { ReactNode } from 'react';

import { LeftChevronIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { Box, Row, type BoxProps } from '../Box';
import { TouchableOpacity } from '../press/TouchableOpacity';

export interface TileHeaderProps extends BoxProps {
  leftIcon?: ReactNode;
  onPress?: () => void;
  /** Takes the place of the chevron. */
  onPressIcon?: ReactNode;
  /**
   * Applies to the box around the chevron or its substitute, not to `tileActionComponent`.
   */
  onPressIconStyles?: BoxProps;
  /** Stands at the end whether or not the header can be pressed. */
  tileActionComponent?: ReactNode;
}

export function TileHeader({
  leftIcon,
  onPress,
  onPressIcon,
  onPressIconStyles,
  tileActionComponent,
  accessible = true,
  accessibilityRole = 'button',
  accessibilityState,
  children,
  ...rowProps
}: TileHeaderProps) {
  const { color } = useReTheme().components.Typography;
  // With `??` a null action falls back to the chevron, while false counts as given and leaves the
  // end empty.
  const action =
    tileActionComponent ??
    (onPress && (
      <Box alignSelf="center" {...onPressIconStyles}>
        {onPressIcon ?? <LeftChevronIcon width={8} height={13} fill={color} />}
      </Box>
    ));

  // `focusable` comes after the caller's props, so that the row cannot become a second stop of the
  // keyboard inside the button.
  const row = (
    <Row paddingVertical={12} {...rowProps} focusable={false}>
      {leftIcon && <Box marginRight={16}>{leftIcon}</Box>}
      <Row flex={1} marginRight={onPress ? 16 : 0}>
        {children}
      </Row>
      {action}
    </Row>
  );
  // The accessibility props were taken out above, so a header that cannot be pressed does not
  // announce itself as a button.
  if (!onPress) return row;
  return (
    <TouchableOpacity
      onPress={() => onPress()}
      focusable
      accessible={accessible}
      accessibilityRole={accessibilityRole}
      accessibilityState={accessibilityState}
    >
      {row}
    </TouchableOpacity>
  );
}
