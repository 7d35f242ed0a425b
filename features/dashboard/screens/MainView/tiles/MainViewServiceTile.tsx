import { memo } from 'react';

import type { ClientAccount } from '@/core/api';

import { AccountServiceTile } from './AccountServiceTile';
import type { TileActions } from './TileActions';
import { UnauthorizedServiceTileGroup } from './UnauthorizedServiceTileGroup';

interface MainViewServiceTileProps {
  account: ClientAccount;
  isAuthorized: boolean;
  actions: TileActions;
}

/** One account on the dashboard. It is drawn anew only when the account has changed. */
export const MainViewServiceTile = memo(function MainViewServiceTile({
  isAuthorized,
  ...props
}: MainViewServiceTileProps) {
  return isAuthorized ? <AccountServiceTile {...props} /> : <UnauthorizedServiceTileGroup {...props} />;
});
