import type { ReactNode } from 'react';
import { Rect, type RectProps } from 'react-native-svg';

import { colorValues, useReTheme } from '../../../theme';
import { Box, type BoxProps } from '../Box';
import { DefaultContentLoader } from './DefaultContentLoader';

/** A small frame inside a skeleton. */
export function Outline(props: RectProps) {
  const { stroke } = useReTheme().components.Skeleton;
  return <Rect rx={4} strokeWidth={2} stroke={colorValues[stroke]} fill="none" {...props} />;
}

/** The frame around a skeleton: as wide as there is room for. */
function Frame() {
  const { stroke, opacity } = useReTheme().components.Skeleton;
  return (
    <Box
      position="absolute"
      top={0}
      right={0}
      bottom={0}
      left={0}
      opacity={opacity}
      borderWidth={2}
      borderRadius={4}
      borderColor={stroke}
    />
  );
}

interface SkeletonShapeProps extends BoxProps {
  framed?: boolean;
  outline?: ReactNode;
  viewBox?: string;
}

/** A box with the shapes of one skeleton. Where there is less room than on a phone's screen, it takes what there is. */
export const SkeletonShape = ({ framed, outline, viewBox, children, ...boxProps }: SkeletonShapeProps) => (
  <Box maxWidth="100%" {...boxProps}>
    {framed && <Frame />}
    <DefaultContentLoader beforeMask={outline} viewBox={viewBox}>
      {children}
    </DefaultContentLoader>
  </Box>
);
