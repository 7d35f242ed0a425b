/*
 * Draws one part of an account in two stages. `useBillingAccountDetails` asks for the details as
 * soon as this is mounted. While they load, or while the answer waits for a turn, skeletons fill
 * the frame; then come the numbers that `part` cuts out. The part without an end also carries the
 * instalments and, for a postpaid account, what is to be paid.
 */
import { AccountType, type ClientAccount } from '@/core/api';

import type { AccountPart } from '../getDashboardRows';
import type { RowTurn } from '../rowTurns';
import type { TileActions } from '../useTileActions';
import { AccountFrame } from './AccountFrame';
import { InstallmentTile } from './InstallmentTile';
import { numberSkeletons } from './NumberSkeleton';
import { ServiceTileSubscription } from './ServiceTileSubscription';
import { ServiceTileToPay } from './ServiceTileToPay';
import { useBillingAccountDetails } from './useBillingAccountDetails';
import { useWaitsForTurn } from './useWaitsForTurn';

interface AccountServiceTileProps {
  account: ClientAccount;
  part: AccountPart;
  actions: TileActions;
  turn?: RowTurn;
}

/** An account that the customer may use: its numbers with what is left on each, and what is to be paid. */
export function AccountServiceTile({ account, part, actions, turn }: AccountServiceTileProps) {
  // The wait is settled at the first drawing: details that are already there then, or an account
  // without numbers, need no second turn.
  const { isLoading, subscriptions } = useBillingAccountDetails(account);
  // The answer may come when the list is moving again: drawing it takes another turn.
  const isWaiting = useWaitsForTurn(turn, {
    mustWait: isLoading && account.subscriptions.length > 0,
    isReady: !isLoading,
  });
  const isFilled = !isLoading && !isWaiting;
  const { billAccountCode, type, agreements } = account;
  const isLast = part.end === undefined;

  // A part of { start: 2, end: 4 } gives the third and fourth number. Without an end, slice runs
  // on to the last one.
  const numbers = isFilled
    ? subscriptions
        .slice(part.start, part.end)
        .map((subscription) => (
          <ServiceTileSubscription
            key={subscription.msisdn}
            subscription={subscription}
            type={type}
            contactName={actions.getContactName(subscription.msisdn)}
            onOpen={() => actions.openNumber(subscription.msisdn)}
            onTopUp={() => actions.topUp(subscription.msisdn)}
          />
        ))
    : numberSkeletons(account, part);
  // The key matters twice: AccountFrame takes it over for the fragment around the entry, so an
  // agreement must not share one with a number.
  const installments = agreements.map(({ id }) => (
    <InstallmentTile
      key={id}
      agreementId={id}
      billAccountCode={billAccountCode}
      onOpen={() => actions.openAgreement(id)}
    />
  ));

  // A height goes to `keepHeight` only when the numbers are drawn. That of the skeletons would be
  // handed back later as if it were the real one.
  return (
    <AccountFrame
      part={part}
      entries={isLast ? [...numbers, ...installments] : numbers}
      height={isWaiting ? turn?.getHeight() : undefined}
      onLayout={turn && (({ nativeEvent }) => isFilled && turn.keepHeight(nativeEvent.layout.height))}
    >
      {isLast && type === AccountType.POSTPAID && (
        <ServiceTileToPay
          billAccountCode={billAccountCode}
          isHeldBack={isWaiting}
          onPress={() => actions.openPayments(account)}
        />
      )}
    </AccountFrame>
  );
}
