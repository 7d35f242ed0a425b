/*
 * Shows a shop's name and address as a pressable tile; `memo` spares it a new render as long as
 * `point` and `onPress` stay the same references, as a state setter does.
 */
import { memo } from 'react';

import { SimpleTile, Typography } from '@/ui-kit';

import { addressOf, type SalesPoint } from './api';

interface SalesPointTileProps {
  point: SalesPoint;
  onPress: (point: SalesPoint) => void;
}

/** A shop in the list of those nearby. */
export const SalesPointTile = memo(function SalesPointTile({ point, onPress }: SalesPointTileProps) {
  return (
    <SimpleTile border marginBottom={16} onPress={() => onPress(point)}>
      <Typography variant="bodyMedium2">{point.name}</Typography>
      <Typography variant="bodySmall1">{addressOf(point)}</Typography>
    </SimpleTile>
  );
});
