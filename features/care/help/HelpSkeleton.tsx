/*
 * Placeholder for the help screen while it loads: a headline, a line of text and four tiles.
 */
import { AreaSkeleton } from '@/shell/screens';
import { Box, SkeletonTileWithIcon } from '@/ui-kit';

export const HelpSkeleton = () => (
  <AreaSkeleton headline={[300, 120]} text={[320]}>
    <Box marginTop={40} gap={16}>
      {['first', 'second', 'third', 'fourth'].map((tile) => (
        <SkeletonTileWithIcon key={tile} />
      ))}
    </Box>
  </AreaSkeleton>
);
