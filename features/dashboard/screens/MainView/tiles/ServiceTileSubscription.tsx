/*
 * Shows a number as a tile whose header opens it, with its packages below and the reload tile
 * after it. The header and the reload tile lead to separate callbacks, `onOpen` and `onTopUp`.
 * Without packages the body is left out, and the header stands alone.
 */
import { AccountType } from '@/core/api';
import { formatCurrency, formatMsisdn } from '@/core/format';
import {
  DefaultServiceIconWithState,
  LeftChevronIcon,
  Row,
  Tile,
  TouchableOpacity,
  Typography,
} from '@/ui-kit';

import { ServiceName } from '../../../components/ServiceName';
import { ServiceTilePackages } from './ServiceTilePackages';
import { ServiceTileToReload } from './ServiceTileToReload';
import type { BillingAccountSubscription } from './useBillingAccountDetails';

/**
 * `packages`, `balance` and `reloadAmount` may be absent from the subscription. The default of an
 * empty list covers undefined only, not null.
 */
interface ServiceTileSubscriptionProps {
  subscription: BillingAccountSubscription;
  type: AccountType;
  contactName?: string;
  onOpen: () => void;
  onTopUp: () => void;
}

/** One number with what is left on it. */
export function ServiceTileSubscription({
  subscription: { msisdn, balance, packages = [], reloadAmount },
  type,
  contactName,
  onOpen,
  onTopUp,
}: ServiceTileSubscriptionProps) {
  // A postpaid number gets an empty amount, which the header turns into null, so that no bare
  // string lands in the Row. For other types the balance is shown as formatted.
  const amount = type === AccountType.POSTPAID ? '' : formatCurrency(balance?.amount);
  return (
    <>
      <Tile skipRadius>
        <Tile.Header leftIcon={<DefaultServiceIconWithState msisdn={msisdn} />}>
          {/* The picture at the left is a button of its own, and a button may hold no other. */}
          <TouchableOpacity onPress={onOpen} style={{ flex: 1 }}>
            <Row alignItems="center" gap={16}>
              <ServiceName name={contactName} value={formatMsisdn(msisdn)} />
              {amount ? <Typography variant="bodyMedium2">{amount}</Typography> : null}
              <LeftChevronIcon width={8} height={13} />
            </Row>
          </TouchableOpacity>
        </Tile.Header>
        {packages.length > 0 && (
          <Tile.Body>
            <ServiceTilePackages packages={packages} />
          </Tile.Body>
        )}
      </Tile>
      <ServiceTileToReload reloadAmount={reloadAmount} onPress={onTopUp} />
    </>
  );
}
