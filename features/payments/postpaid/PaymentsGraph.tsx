/*
 * Turns the bills into graph points, draws them, and gives the same figures as text rows while a
 * screen reader is on. Without any points the frame stays empty.
 */
import { useMemo } from 'react';

import type { FinancialBill } from '@/core/api';
import { formatCurrency } from '@/core/format';
import { useScreenReader } from '@/platform/accessibility';
import { ScreenReaderChart } from '@/shell/accessibility';
import { Box, useReTheme } from '@/ui-kit';

import { getGraphPoints } from './graphPoints';
import { AreaChart } from './AreaChart';

/** What the last bills came to. */
export function PaymentsGraph({ bills }: { bills: readonly FinancialBill[] }) {
  const { isScreenReaderEnabled } = useScreenReader();
  const { border } = useReTheme().components.Tile;
  const points = useMemo(() => getGraphPoints(bills), [bills]);
  // Undefined when there are no points, which keeps the chart from getting an empty list. A single
  // bill is doubled into a flat line with a blank first label, but the spoken rows use the
  // undoubled points, so it is read once.
  const [first] = points;
  // A single bill is drawn as a line, too.
  const drawn = first && points.length === 1 ? [{ ...first, x: ' ' }, first] : points;

  return (
    <Box marginBottom={24}>
      <Box borderWidth={2} borderRadius={4} borderColor={border} maxHeight={200}>
        {first && <AreaChart points={drawn} />}
      </Box>
      {isScreenReaderEnabled && (
        <ScreenReaderChart rows={points.map(({ month, y }) => `${month}, ${formatCurrency(y)}`)} />
      )}
    </Box>
  );
}
