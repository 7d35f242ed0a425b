/*
 * Lists the numbers of an account and then its agreements, with a connect button after each of the
 * two lists that is not empty. A press hands the first id of that list and the matching type to
 * `actions.connect`; nothing is requested here.
 */
import type { ClientAccount } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AuthorizationServiceType } from '@/core/store';
import { DefaultServiceIconWithState, PrimaryButton, Tile } from '@/ui-kit';

import { ServiceName } from '../../../components/ServiceName';
import type { TileActions } from './TileActions';

interface EntryProps {
  id: string;
  name?: string;
  value: string;
}

/**
 * Serves numbers and agreements alike: `id` goes to the icon, and the remaining props go to
 * ServiceName as they are.
 */
const Entry = ({ id, ...texts }: EntryProps) => (
  <Tile skipRadius>
    <Tile.Header leftIcon={<DefaultServiceIconWithState msisdn={id} />}>
      <ServiceName {...texts} />
    </Tile.Header>
  </Tile>
);

interface UnauthorizedServiceTileGroupProps {
  account: ClientAccount;
  actions: TileActions;
}

/** An account that the customer has yet to prove to own: what it holds, and the way to connect it. */
export function UnauthorizedServiceTileGroup({ account, actions }: UnauthorizedServiceTileGroupProps) {
  const { t } = useTranslation('common');
  const { subscriptions, agreements } = account;

  // An empty list has no first id, so its button is null and `filter` takes it out below. The type
  // is enough as a key, since there is at most one button of each. With two numbers, the button
  // connects by the first.
  const connectButton = (type: AuthorizationServiceType, id?: string) =>
    id === undefined ? null : (
      <PrimaryButton key={type} withoutRadius onPress={() => actions.connect(id, type)}>
        {t('ConnectToTheAccount')}
      </PrimaryButton>
    );

  return (
    <Tile.Group>
      {[
        ...subscriptions.map(({ msisdn }) => (
          <Entry
            key={`subscription-${msisdn}`}
            id={msisdn}
            name={actions.getContactName(msisdn)}
            value={formatMsisdn(msisdn)}
          />
        )),
        connectButton(AuthorizationServiceType.MSISDN, subscriptions[0]?.msisdn),
        ...agreements.map(({ id }) => (
          <Entry key={`agreement-${id}`} id={id} name={t('UnauthorizedInstallmentTile:Name')} value={id} />
        )),
        connectButton(AuthorizationServiceType.INSTALLMENTS, agreements[0]?.id),
      ].filter(Boolean)}
    </Tile.Group>
  );
}
