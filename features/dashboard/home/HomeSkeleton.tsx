/*
 * Holds the place of the home screen while its code is being loaded: a headline, banners, the pay
 * section, then a heading and one tile.
 */
import { AreaSkeleton } from '@/shell/screens';
import { Box, SkeletonBanners, SkeletonRow, SkeletonTile } from '@/ui-kit';

import { PaySectionSkeleton } from '../balance/PaySectionSkeleton';

export const HomeSkeleton = () => (
  <AreaSkeleton headline={[190]}>
    <Box marginTop={12} marginBottom={32} marginHorizontal={-16} minHeight={200} alignItems="center">
      <SkeletonBanners />
    </Box>
    <PaySectionSkeleton />
    <SkeletonRow width={190} height={12} marginTop={6} marginBottom={10} />
    <SkeletonTile />
  </AreaSkeleton>
);
