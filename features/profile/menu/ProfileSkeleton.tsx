/*
 * Draws the placeholder of the profile: a headline, three lines of text and five rows, whose names
 * are just React keys.
 */
import { AreaSkeleton } from '@/shell/screens';
import { Box, SkeletonTileWithIcon } from '@/ui-kit';

export const ProfileSkeleton = () => (
  <AreaSkeleton headline={[190]} text={[260, 340, 250]}>
    <Box marginTop={24}>
      {['first', 'second', 'third', 'fourth', 'fifth'].map((row) => (
        <SkeletonTileWithIcon key={row} marginBottom={-2} />
      ))}
    </Box>
  </AreaSkeleton>
);
