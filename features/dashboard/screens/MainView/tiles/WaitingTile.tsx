/*
 * Keeps an account's place in the line of `turns`. Once mounted it registers under the row's key,
 * along with a way to measure where it stands and a callback that passes the turn on to `onTurn`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, type View } from 'react-native';

import { Box } from '@/ui-kit';

import type { AccountRow } from '../getDashboardRows';
import type { Locate, RowTurns } from '../rowTurns';
import { AccountFrame } from './AccountFrame';
import { NumberSkeleton } from './NumberSkeleton';

interface WaitingTileProps {
  row: AccountRow;
  turns: RowTurns;
  onTurn: () => void;
}

/** Stands for an account until it is its turn: it names the numbers, and asks for nothing. */
export function WaitingTile({ row: { key, account, part }, turns, onTurn }: WaitingTileProps) {
  const frame = useRef<View>(null);
  // The effect event calls the newest `onTurn` without being a dependency, so a new function from
  // the parent does not cost the row its place in line.
  const fill = useEffectEvent(onTurn);
  useEffect(() => {
    const locate: Locate = (tell) =>
      frame.current?.measureInWindow((_x, top, _width, height) =>
        tell({ below: top - Dimensions.get('window').height, above: -(top + height) }),
      );
    // What `wait` returns serves as the cleanup of the effect, run on unmounting and when `turns`
    // or `key` change.
    return turns.wait(key, { locate, fill: () => fill() });
  }, [turns, key]);

  return (
    <Box ref={frame} collapsable={false}>
      <AccountFrame
        part={part}
        entries={account.subscriptions.slice(part.start, part.end).map(({ msisdn }) => (
          <NumberSkeleton key={msisdn} msisdn={msisdn} isStill />
        ))}
      />
    </Box>
  );
}
