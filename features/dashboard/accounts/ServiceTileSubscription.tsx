/*
 * Draws one number as a tile with its packages, followed by a line that asks for a top-up when one
 * is needed. The tile and the line have separate presses: one opens the number, the other starts
 * the payment.
 */
import { ServiceTile } from '@/ui-kit';
import { AccountType } from '@/core/api';
import { formatCurrency, formatMsisdn } from '@/core/format';

import { ServiceTilePackages } from './ServiceTilePackages';
import { ServiceTileToReload } from './ServiceTileToReload';
import type { BillingAccountSubscription } from './useBillingAccountDetails';

interface ServiceTileSubscriptionProps {
  subscription: BillingAccountSubscription;
  type: AccountType;
  contactName?: string;
  onOpen: () => void;
  onTopUp: () => void;
}

/** One number with what is left on it. */
export function ServiceTileSubscription({
  subscription: { msisdn, balance, packages, reloadAmount },
  type,
  contactName,
  onOpen,
  onTopUp,
}: ServiceTileSubscriptionProps) {
  // For other account types the amount stays undefined, even if a balance was told. A number
  // without details can arrive with no balance or packages at all.
  const isTopped = type === AccountType.PREPAID || type === AccountType.MIX;
  return (
    <>
      <ServiceTile
        id={msisdn}
        name={contactName}
        value={formatMsisdn(msisdn)}
        amount={isTopped ? formatCurrency(balance?.amount) : undefined}
        onOpen={onOpen}
      >
        {packages?.length ? <ServiceTilePackages packages={packages} /> : null}
      </ServiceTile>
      <ServiceTileToReload reloadAmount={reloadAmount} onPress={onTopUp} />
    </>
  );
}
