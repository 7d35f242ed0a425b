/*
 * Placeholder for the products screen: a headline, some text and four tiles with icons.
 */
import { AreaSkeleton } from '@/shell/screens';
import { SkeletonTileWithIcon } from '@/ui-kit';

export const ProductsSkeleton = () => (
  <AreaSkeleton headline={[250, 270]} text={[70]}>
    {['first', 'second', 'third', 'fourth'].map((tile) => (
      <SkeletonTileWithIcon key={tile} marginTop={8} />
    ))}
  </AreaSkeleton>
);
