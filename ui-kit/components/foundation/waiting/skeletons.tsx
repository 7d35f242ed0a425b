/*
 * The simple skeletons from which larger ones are built. Each hands its shapes to SkeletonShape,
 * which draws them at rest and again under the moving highlight. Props are mostly spread after the
 * defaults, so a caller can change the box, but the shapes inside keep their coordinates unless
 * the component passes a size on to them.
 */
import { memo } from 'react';
import { Circle, Rect } from 'react-native-svg';

import { useReTheme, useScreenWidth, type TextVariant } from '../../../theme';
import { Box, type BoxProps } from '../Box';
import { CenteredRect } from './DefaultContentLoader';
import { Outline, SkeletonShape } from './SkeletonShape';

/**
 * Plain numbers, because the same values size both the box and the bar in it.
 */
export interface SkeletonRowProps extends Omit<BoxProps, 'width' | 'height'> {
  width: number;
  height: number;
}

export const SkeletonRow = memo(function SkeletonRow(props: SkeletonRowProps) {
  return (
    <SkeletonShape {...props}>
      <Rect width={props.width} height={props.height} />
    </SkeletonShape>
  );
});

/**
 * Two bars of 12 with a gap of 12 make up the height of 36.
 */
export const SkeletonDoubleRow = memo(function SkeletonDoubleRow(props: BoxProps) {
  return (
    <SkeletonShape height={36} {...props}>
      <Rect width={202} height={12} />
      <Rect y={24} width={253} height={12} />
    </SkeletonShape>
  );
});

export const SkeletonDoubleRowCentered = memo(function SkeletonDoubleRowCentered(props: BoxProps) {
  return (
    <SkeletonShape height={36} {...props}>
      <CenteredRect width={253} height={12} />
      <CenteredRect y={24} width={253} height={12} />
    </SkeletonShape>
  );
});

interface SkeletonRoundedRectProps extends Omit<BoxProps, 'height'> {
  height?: number;
}

/**
 * The height is taken out of the props because the box and the shape both need it.
 */
export const SkeletonRoundedRect = memo(function SkeletonRoundedRect({
  height = 132,
  ...props
}: SkeletonRoundedRectProps) {
  return (
    <SkeletonShape height={height} {...props}>
      <Rect width="100%" height={height} rx={4} />
    </SkeletonShape>
  );
});

/** Fills the place that it is given. */
export const SkeletonInPlace = memo(function SkeletonInPlace(props: BoxProps) {
  return (
    <SkeletonShape {...props}>
      <Rect width="100%" height="100%" rx={4} />
    </SkeletonShape>
  );
});

export const SkeletonTileWithIcon = memo(function SkeletonTileWithIcon(props: BoxProps) {
  return (
    <SkeletonShape framed height={72} {...props}>
      <Circle cx={36} cy={36} r={18} />
      <Rect x={72} y={17} width={82} height={16} />
      <Rect x={72} y={41} width={75} height={12} />
    </SkeletonShape>
  );
});

/**
 * The outline's stroke of 2 lies half outside its edge, so 22 from an offset of 1 fills exactly 0
 * to 24. Being an outline, it stands still while the highlight passes over the bar.
 */
export const SkeletonCheckboxRow = memo(function SkeletonCheckboxRow(props: BoxProps) {
  return (
    <SkeletonShape height={24} {...props} outline={<Outline x={1} y={1} width={22} height={22} />}>
      <Rect x={36} y={6} width={200} height={12} />
    </SkeletonShape>
  );
});

/**
 * The first bar is centred on the checkbox: both have their middle at 24.
 */
export const SkeletonCheckboxDoubleRow = memo(function SkeletonCheckboxDoubleRow(props: BoxProps) {
  return (
    <SkeletonShape framed height={121} {...props} outline={<Outline x={13} y={13} width={22} height={22} />}>
      <Rect x={48} y={18} width={253} height={12} />
      <Rect x={40} y={64} width={253} height={12} />
      <Rect x={40} y={89} width={253} height={12} />
    </SkeletonShape>
  );
});

export interface SkeletonMultilineTextProps extends BoxProps {
  lines: number;
  variant?: TextVariant;
}

/**
 * Each line is as high as the variant's font size, or 16 without one, with half of that below it.
 * Three lines without a variant take 3 × 24 = 72, the last gap included. The bars ask for the
 * screen's full width, and SkeletonShape holds them to the room there is.
 */
export const SkeletonMultilineText = memo(function SkeletonMultilineText({
  lines,
  variant,
  ...props
}: SkeletonMultilineTextProps) {
  const { width } = useScreenWidth();
  const { textVariants } = useReTheme();
  const height = variant ? textVariants[variant].fontSize : 16;
  return (
    <Box {...props}>
      {Array.from({ length: lines }, (_, line) => (
        <SkeletonRow key={line} width={width} height={height} marginBottom={height / 2} />
      ))}
    </Box>
  );
});
