import { AccountType, type ClientAccount } from '@/core/api';

import type { AccountPart } from '../getDashboardRows';
import { AccountFrame } from './AccountFrame';
import { NumberSkeleton } from './NumberSkeleton';
import { ServiceTileSubscription } from './ServiceTileSubscription';
import { ServiceTileToPay } from './ServiceTileToPay';
import type { TileActions } from '../useTileActions';
import { useBillingAccountDetails } from './useBillingAccountDetails';

interface AccountServiceTileProps {
  account: ClientAccount;
  part: AccountPart;
  actions: TileActions;
}

/** An account that the customer may use: its numbers with what is left on each, and what is to be paid. */
export function AccountServiceTile({ account, part, actions }: AccountServiceTileProps) {
  const { isLoading, subscriptions } = useBillingAccountDetails(account);
  const { billAccountCode, type, agreements } = account;
  const expected = account.subscriptions.slice(part.start, part.end);
  if (isLoading) {
    return (
      <AccountFrame
        part={part}
        entries={expected.map(({ msisdn }) => (
          <NumberSkeleton key={msisdn} />
        ))}
      />
    );
  }

  const isPayable = type === AccountType.POSTPAID && account.subscriptions.length + agreements.length > 0;
  return (
    <AccountFrame
      part={part}
      entries={subscriptions.slice(part.start, part.end).map((subscription) => (
        <ServiceTileSubscription
          key={subscription.msisdn}
          subscription={subscription}
          type={type}
          contactName={actions.getContactName(subscription.msisdn)}
          onOpen={() => actions.openNumber(subscription.msisdn)}
          onTopUp={() => actions.topUp(subscription.msisdn)}
        />
      ))}
    >
      {isPayable && part.end === undefined && (
        <ServiceTileToPay billAccountCode={billAccountCode} onPress={() => actions.openPayments(account)} />
      )}
    </AccountFrame>
  );
}
