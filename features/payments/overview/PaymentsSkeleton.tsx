/*
 * Imitates the layout of the payments screen with grey shapes; PaymentsMainGroup passes it along
 * with the late import of that screen.
 */
import { AreaSkeleton } from '@/shell/screens';
import { SkeletonButton, SkeletonRoundedRect, SkeletonTileWithIcon } from '@/ui-kit';

export const PaymentsSkeleton = () => (
  <AreaSkeleton headline={[180]} text={[290, 80]}>
    <SkeletonButton marginTop={24} marginBottom={16} />
    <SkeletonRoundedRect height={188} marginBottom={16} />
    <SkeletonTileWithIcon marginBottom={8} />
    <SkeletonTileWithIcon />
  </AreaSkeleton>
);
