/*
 * Turns styling props into a React Native style and is the base for the rows, columns and centred
 * boxes below. `split` parts the styling props from the rest with the current theme; the rest goes
 * through `accessibilityProps` to the plain view.
 */
import {
  backgroundColor,
  border,
  layout,
  opacity,
  position,
  type BackgroundColorProps,
  type BorderProps,
  type LayoutProps,
  type OpacityProps,
  type PositionProps,
} from '@shopify/restyle';
import type { Ref } from 'react';
import { View as PlainView, type ViewProps, type ViewStyle } from 'react-native';

import { accessibilityProps } from '@/platform/accessibility/accessibilityProps';

import { useReTheme, type ReTheme } from '../../theme';
import { createStyler } from './createStyler';
import { spacing, type SpacingProps } from './styleFunctions';

type BoxStyleProps = BackgroundColorProps<ReTheme> &
  BorderProps<ReTheme> &
  LayoutProps<ReTheme> &
  OpacityProps<ReTheme> &
  PositionProps<ReTheme> &
  SpacingProps;

/**
 * Where a styling prop and a view prop share a name, the styling one wins; without the `Omit`
 * their types could clash.
 */
export interface BoxProps extends BoxStyleProps, Omit<ViewProps, keyof BoxStyleProps> {
  ref?: Ref<PlainView>;
}

/**
 * Built once for the module and shared by all boxes; the theme comes with each call.
 */
const split = createStyler<ViewStyle>([backgroundColor, border, layout, opacity, position, spacing]);

/** A view whose spacing, layout, border and colours are props; colours by their names in the theme. */
export function Box({ style: ownStyle, ...props }: BoxProps) {
  const { style, rest } = split(props, useReTheme());
  // The caller's `style` comes last and so overrides the styling props.
  return <PlainView {...accessibilityProps(rest)} style={ownStyle ? [style, ownStyle] : style} />;
}

export { Box as Flex, Box as View };

/**
 * The direction stands before the props, so a caller can still change it.
 */
export const Row = (props: BoxProps) => <Box flexDirection="row" {...props} />;
export const Column = (props: BoxProps) => <Box flexDirection="column" {...props} />;
export const Center = (props: BoxProps) => (
  <Box flexDirection="column" alignItems="center" justifyContent="center" {...props} />
);
