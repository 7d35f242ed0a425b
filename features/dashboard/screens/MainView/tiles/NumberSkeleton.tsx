/*
 * Draws grey shapes where a number will stand: a circle and a bar for the header, then three
 * shapes for each of three packages.
 */
import { Circle, Rect } from 'react-native-svg';

import { Box, DefaultContentLoader } from '@/ui-kit';

/**
 * Box and loader share this height, and the shapes must fit in it: the lowest ends at 192 + 20 + 8
 * = 220.
 */
const HEIGHT = 238;

/** Stands in the place of a number with its usual three packages. */
export const NumberSkeleton = () => (
  <Box height={HEIGHT}>
    <DefaultContentLoader height={HEIGHT}>
      <Circle cx={34} cy={30} r={18} />
      <Rect x={68} y={24} width={90} height={12} rx={6} />
      {[88, 140, 192].map((y) => [
        <Rect key={`name ${y}`} x={16} y={y} width={64} height={8} rx={4} />,
        <Rect key={`rest ${y}`} x={16} y={y + 20} width={100} height={8} rx={4} />,
        <Rect key={`bar ${y}`} x="52%" y={y + 8} width="44%" height={12} rx={6} />,
      ])}
    </DefaultContentLoader>
  </Box>
);
