/*
 * Lists the numbers or agreements in one part of an account that is not authorised yet. The tiles
 * have no press of their own; the way on is a connect button, which hands one id and its kind to
 * the shared actions.
 */
import type { ClientAccount } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AuthorizationServiceType } from '@/core/store';
import { AccountFrame, type AccountPart } from '@/shell/context';
import { PrimaryButton, ServiceTile } from '@/ui-kit';

import type { TileActions } from './useTileActions';

interface UnauthorizedServiceTileGroupProps {
  account: ClientAccount;
  part: AccountPart;
  actions: TileActions;
}

/** An account that the customer has yet to prove to own: what it holds, and the way to connect it. */
export function UnauthorizedServiceTileGroup({ account, part, actions }: UnauthorizedServiceTileGroupProps) {
  const { t } = useTranslation('common');
  const { subscriptions, agreements } = account;

  const isOfNumbers = part.kind === 'subscriptions';
  const tiles = isOfNumbers
    ? subscriptions
        .slice(part.start, part.end)
        .map(({ msisdn }) => (
          <ServiceTile
            key={msisdn}
            id={msisdn}
            name={actions.getContactName(msisdn)}
            value={formatMsisdn(msisdn)}
          />
        ))
    : agreements
        .slice(part.start, part.end)
        .map(({ id }) => (
          <ServiceTile key={id} id={id} name={t('UnauthorizedInstallmentTile:Name')} value={id} />
        ));

  // The id is the first of the whole account, not of this part, so the button sends the same one
  // however the list is cut. The kind decides which proof is started.
  const [type, first = ''] = isOfNumbers
    ? [AuthorizationServiceType.MSISDN, subscriptions[0]?.msisdn]
    : [AuthorizationServiceType.INSTALLMENTS, agreements[0]?.id];
  // The key is needed because the button joins the tiles in one array.
  const connectButton = (
    <PrimaryButton key={type} withoutRadius onPress={() => actions.connect(first, type)}>
      {t('ConnectToTheAccount')}
    </PrimaryButton>
  );
  // A part without an end runs to the end of its list, so the button comes after the last tile and
  // not after each slice.
  return <AccountFrame part={part} entries={part.end === undefined ? [...tiles, connectButton] : tiles} />;
}
