/*
 * Gives skeletons their two parts: an outline drawn from the theme and a box that puts shapes into
 * the content loader. The outline goes to the loader as `beforeMask`, apart from the shapes, which
 * are its children.
 */
import type { ReactNode } from 'react';
import { Rect, type RectProps } from 'react-native-svg';

import { colorValues, useReTheme } from '../../theme';

import { Box, type BoxProps } from './Box';
import { DefaultContentLoader } from './DefaultContentLoader';

/** The frame of what will come. */
export function Outline(props: RectProps) {
  // The theme gives a colour name, and the SVG needs the colour itself.
  const { stroke } = useReTheme().components.Skeleton;
  return <Rect rx={4} strokeWidth={2} stroke={colorValues[stroke]} fill="none" {...props} />;
}

interface SkeletonShapeProps extends BoxProps {
  outline?: ReactNode;
  viewBox?: string;
}

/** A box with the shapes of one skeleton. */
export const SkeletonShape = ({ outline, viewBox, children, ...boxProps }: SkeletonShapeProps) => (
  <Box {...boxProps}>
    <DefaultContentLoader beforeMask={outline} viewBox={viewBox}>
      {children}
    </DefaultContentLoader>
  </Box>
);
