/*
 * Decides what stands in the place of an account row. A row that must wait shows still skeletons
 * at the height kept from before; its turn swaps them for AccountServiceTile, which gets the same
 * `turn` for its own second wait. Accounts that are not authorized skip the waiting and show how
 * to connect them.
 */
import { memo, useMemo, useRef } from 'react';
import { Dimensions, type View } from 'react-native';

import { Box, longListStyles } from '@/ui-kit';

import type { AccountRow } from '../getDashboardRows';
import type { RowTurns } from '../rowTurns';
import type { TileActions } from '../useTileActions';
import { AccountFrame } from './AccountFrame';
import { AccountServiceTile } from './AccountServiceTile';
import { numberSkeletons } from './NumberSkeleton';
import { UnauthorizedServiceTileGroup } from './UnauthorizedServiceTileGroup';
import { useWaitsForTurn } from './useWaitsForTurn';

interface MainViewServiceTileProps {
  row: AccountRow;
  actions: TileActions;
  /** Without them the row is filled at once. */
  turns?: RowTurns;
}

/**
 * One account on the dashboard. Until its turn it names the numbers, and asks for nothing. It is drawn anew only when
 * the account has changed.
 */
export const MainViewServiceTile = memo(function MainViewServiceTile({
  row: { key, account, isAuthorized, part },
  actions,
  turns,
}: MainViewServiceTileProps) {
  const frame = useRef<View>(null);
  // The turn must stay the same object between drawings, or the waiting effect would leave the
  // line and join it anew. Positive distances mean off screen: in a window 800 high, a row 200
  // high with its top at 1000 gives below 200 and above -1200.
  const turn = useMemo(
    () =>
      turns?.forRow(key, (tell) =>
        frame.current?.measureInWindow((_x, top, _width, height) =>
          tell({ below: top - Dimensions.get('window').height, above: -(top + height) }),
        ),
      ),
    [turns, key],
  );
  const isWaiting = useWaitsForTurn(turn, { mustWait: isAuthorized && account.subscriptions.length > 0 });

  // `collapsable={false}` keeps a native view behind the ref, which `measureInWindow` needs on
  // Android.
  return (
    <Box ref={frame} collapsable={false} style={longListStyles.row}>
      {isWaiting ? (
        <AccountFrame
          part={part}
          entries={numberSkeletons(account, part, { isStill: true })}
          height={turn?.getHeight()}
        />
      ) : isAuthorized ? (
        <AccountServiceTile account={account} part={part} actions={actions} turn={turn} />
      ) : (
        <UnauthorizedServiceTileGroup account={account} part={part} actions={actions} />
      )}
    </Box>
  );
});
