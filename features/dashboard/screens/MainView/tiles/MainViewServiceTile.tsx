import { memo, useState } from 'react';

import { Box, longListStyles } from '@/ui-kit';

import type { AccountRow } from '../getDashboardRows';
import type { RowTurns } from '../rowTurns';
import type { TileActions } from '../useTileActions';
import { AccountServiceTile } from './AccountServiceTile';
import { UnauthorizedServiceTileGroup } from './UnauthorizedServiceTileGroup';
import { WaitingTile } from './WaitingTile';

interface MainViewServiceTileProps {
  row: AccountRow;
  actions: TileActions;
  /** Without them the row is filled at once. */
  turns?: RowTurns;
}

/** One account on the dashboard. It is drawn anew only when the account has changed. */
export const MainViewServiceTile = memo(function MainViewServiceTile({
  row,
  actions,
  turns,
}: MainViewServiceTileProps) {
  const { key, account, isAuthorized, part } = row;
  const asksAboutNumbers = isAuthorized && account.subscriptions.length > 0;
  const [isWaiting, setWaiting] = useState(asksAboutNumbers && turns?.hasHadTurn(key) === false);
  const Tile = isAuthorized ? AccountServiceTile : UnauthorizedServiceTileGroup;
  return (
    <Box style={longListStyles.row}>
      {turns && isWaiting ? (
        <WaitingTile row={row} turns={turns} onTurn={() => setWaiting(false)} />
      ) : (
        <Tile account={account} part={part} actions={actions} />
      )}
    </Box>
  );
});
