/*
 * Draws one part of an account inside a frame. The part says whether it holds numbers or
 * agreements, and which range of them. Numbers come from the details query, with skeletons in
 * their place while it loads, whereas each agreement tile asks for its own plans. Presses go out
 * through the shared actions, bound here to the number, plan or account they concern.
 */
import { AccountType, type ClientAccount } from '@/core/api';
import { AccountFrame, type AccountPart } from '@/shell/context';

import type { TileActions } from './useTileActions';
import { AgreementTile } from './AgreementTile';
import { NumberSkeleton } from './NumberSkeleton';
import { ServiceTileSubscription } from './ServiceTileSubscription';
import { ServiceTileToPay } from './ServiceTileToPay';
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

  // The account already knows its numbers before the details arrive, so the skeletons can carry
  // them. Both lists are cut with the same bounds; an undefined end means up to the end of the
  // list.
  const drawNumbers = () =>
    isLoading
      ? account.subscriptions
          .slice(part.start, part.end)
          .map(({ msisdn }) => <NumberSkeleton key={msisdn} msisdn={msisdn} />)
      : subscriptions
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
          ));
  const drawAgreements = () =>
    agreements
      .slice(part.start, part.end)
      .map(({ id }) => (
        <AgreementTile
          key={id}
          agreementId={id}
          billAccountCode={billAccountCode}
          onOpen={(planId) => actions.openAgreement(planId, billAccountCode)}
        />
      ));

  // The amount due belongs to the whole account, so an account split into three parts shows it
  // once, under the last.
  return (
    <AccountFrame part={part} entries={part.kind === 'subscriptions' ? drawNumbers() : drawAgreements()}>
      {part.isLast && type === AccountType.POSTPAID && (
        <ServiceTileToPay billAccountCode={billAccountCode} onPress={() => actions.openPayments(account)} />
      )}
    </AccountFrame>
  );
}
