import { Fragment } from 'react';

import { AccountType, type ClientAccount } from '@/core/api';
import { Separator, SkeletonTile, Tile } from '@/ui-kit';

import { ServiceTileSubscription } from './ServiceTileSubscription';
import { ServiceTileToPay } from './ServiceTileToPay';
import type { TileActions } from './TileActions';
import { useBillingAccountDetails } from './useBillingAccountDetails';

interface AccountServiceTileProps {
  account: ClientAccount;
  actions: TileActions;
}

/** An account that the customer may use: its numbers with what is left on each, and what is to be paid. */
export function AccountServiceTile({ account, actions }: AccountServiceTileProps) {
  const { isLoading, subscriptions } = useBillingAccountDetails(account);
  if (isLoading) return <SkeletonTile />;

  const hasEntries = account.subscriptions.length + account.agreements.length > 0;
  return (
    <Tile.Group skipSeparator>
      {subscriptions.map((subscription, position) => (
        <Fragment key={subscription.msisdn}>
          {position > 0 && <Separator />}
          <ServiceTileSubscription
            subscription={subscription}
            type={account.type}
            contactName={actions.getContactName(subscription.msisdn)}
            onOpen={() => actions.openNumber(subscription.msisdn)}
            onTopUp={() => actions.topUp(subscription.msisdn)}
          />
        </Fragment>
      ))}
      {account.type === AccountType.POSTPAID && hasEntries && (
        <ServiceTileToPay
          billAccountCode={account.billAccountCode}
          onPress={() => actions.openPayments(account)}
        />
      )}
    </Tile.Group>
  );
}
