/*
 * Picks the kind of tile by whether the account is authorised and gives both kinds the same props.
 * The memo compares the row and the actions by identity, so a redraw is skipped only while both
 * stay the same objects.
 */
import { memo } from 'react';

import type { AccountRow } from './getDashboardRows';
import type { TileActions } from './useTileActions';
import { AccountServiceTile } from './AccountServiceTile';
import { UnauthorizedServiceTileGroup } from './UnauthorizedServiceTileGroup';

interface MainViewServiceTileProps {
  row: AccountRow;
  actions: TileActions;
}

/** One account on the dashboard, drawn anew only when the account has changed. */
export const MainViewServiceTile = memo(function MainViewServiceTile({
  row: { account, isAuthorized, part },
  actions,
}: MainViewServiceTileProps) {
  const Tile = isAuthorized ? AccountServiceTile : UnauthorizedServiceTileGroup;
  return <Tile account={account} part={part} actions={actions} />;
});
