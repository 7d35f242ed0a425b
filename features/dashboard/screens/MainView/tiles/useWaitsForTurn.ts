import { useEffect, useState } from 'react';

import type { RowTurn } from '../rowTurns';

interface Waiting {
  /** Whether there is anything to wait for: it counts when the row is first drawn. */
  mustWait: boolean;
  /** The row gets in line only when it could use its turn. */
  isReady?: boolean;
}

/** Whether the row is still waiting for its turn. One that takes no turns never is. */
export function useWaitsForTurn(turn: RowTurn | undefined, { mustWait, isReady = true }: Waiting) {
  const [isWaiting, setWaiting] = useState(mustWait && turn !== undefined);
  // A screen reader may be switched on meanwhile.
  if (isWaiting && !turn) setWaiting(false);
  useEffect(
    () => (isWaiting && isReady ? turn?.wait(() => setWaiting(false)) : undefined),
    [turn, isWaiting, isReady],
  );
  return isWaiting;
}
