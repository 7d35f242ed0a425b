import { SimpleTile, Typography } from '@/ui-kit';

import type { SalesPoint } from '../api/salesPoints';

/** A shop in the list of those nearby. */
export const SalesPointTile = ({ point, onPress }: { point: SalesPoint; onPress: () => void }) => (
  <SimpleTile border marginBottom={16} onPress={onPress}>
    <Typography variant="bodyMedium2">{point.name}</Typography>
    <Typography variant="bodySmall1">{`${point.address}, ${point.city}`}</Typography>
  </SimpleTile>
);
