import { ScrollContainer, SkeletonDoubleRow, SkeletonTile } from '@/ui-kit';

/** The shape of a screen that is on its way. */
export const ScreenSkeleton = () => (
  <ScrollContainer>
    <SkeletonDoubleRow marginBottom={24} />
    <SkeletonTile marginBottom={16} />
    <SkeletonTile />
  </ScrollContainer>
);
