import { memo } from 'react';
import { Path, Rect } from 'react-native-svg';

import { formatMsisdn } from '@/core/format';
import { Box, DefaultContentLoader, Typography } from '@/ui-kit';

const HEIGHT = 238;
const PACKAGES = [88, 140, 192];

const pill = (x: number, y: number, width: number, height: number) => {
  const end = (down: number) => `a${height / 2} ${height / 2} 0 0 1 0 ${down}`;
  return `M${x + height / 2} ${y}h${width - height}${end(height)}h${height - width}${end(-height)}z`;
};

// One outline for all of it is cheaper than ten.
const pictureAndTexts = [
  pill(16, 12, 36, 36),
  ...PACKAGES.flatMap((y) => [pill(16, y, 64, 8), pill(16, y + 20, 100, 8)]),
].join('');

interface NumberSkeletonProps {
  /** A number that is known can be read already. */
  msisdn?: string;
}

/** Stands in the place of a number with its usual three packages. */
export const NumberSkeleton = memo(function NumberSkeleton({ msisdn }: NumberSkeletonProps) {
  return (
    <Box height={HEIGHT}>
      <DefaultContentLoader height={HEIGHT}>
        <Path d={msisdn ? pictureAndTexts : pictureAndTexts + pill(68, 24, 90, 12)} />
        {PACKAGES.map((y) => (
          <Rect key={y} x="52%" y={y + 8} width="44%" height={12} rx={6} />
        ))}
      </DefaultContentLoader>
      {msisdn ? (
        <Box position="absolute" left={68} height={60} justifyContent="center">
          <Typography variant="bodyMedium2">{formatMsisdn(msisdn)}</Typography>
        </Box>
      ) : null}
    </Box>
  );
});
