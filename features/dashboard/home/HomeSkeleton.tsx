import { AreaSkeleton } from '@/shell/screens';
import { Box, SkeletonBanners, SkeletonButton, SkeletonTile } from '@/ui-kit';

export const HomeSkeleton = () => (
  <AreaSkeleton headline={[190]}>
    <Box marginTop={12} marginBottom={32} marginHorizontal={-16} minHeight={200} alignItems="center">
      <SkeletonBanners />
    </Box>
    <SkeletonButton marginBottom={24} />
    <SkeletonTile />
  </AreaSkeleton>
);
