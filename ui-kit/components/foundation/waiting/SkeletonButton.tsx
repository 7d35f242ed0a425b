/*
 * Placeholders for buttons, one as wide as its box and one 170 wide. The radius of 24 is half the
 * height, which makes both ends fully round.
 */
import { memo } from 'react';
import { Rect } from 'react-native-svg';

import type { BoxProps } from '../Box';
import { SkeletonShape } from './SkeletonShape';

export const SkeletonButton = memo(function SkeletonButton(props: BoxProps) {
  return (
    <SkeletonShape height={48} {...props}>
      <Rect width="100%" height={48} rx={24} />
    </SkeletonShape>
  );
});

export const SkeletonButtonSmall = memo(function SkeletonButtonSmall(props: BoxProps) {
  return (
    <SkeletonShape height={48} width={170} {...props}>
      <Rect width={170} height={48} rx={24} />
    </SkeletonShape>
  );
});
