import type { ClientAccount } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AuthorizationServiceType } from '@/core/store';
import { PrimaryButton, ServiceTile } from '@/ui-kit';

import type { AccountPart } from './getDashboardRows';
import type { TileActions } from './useTileActions';
import { AccountFrame } from './AccountFrame';

interface UnauthorizedServiceTileGroupProps {
  account: ClientAccount;
  part: AccountPart;
  actions: TileActions;
}

/** An account that the customer has yet to prove to own: what it holds, and the way to connect it. */
export function UnauthorizedServiceTileGroup({ account, part, actions }: UnauthorizedServiceTileGroupProps) {
  const { t } = useTranslation('common');
  const { subscriptions, agreements } = account;

  const connectButton = (type: AuthorizationServiceType, id?: string) =>
    id === undefined
      ? []
      : [
          <PrimaryButton key={type} withoutRadius onPress={() => actions.connect(id, type)}>
            {t('ConnectToTheAccount')}
          </PrimaryButton>,
        ];

  const numbers = subscriptions
    .slice(part.start, part.end)
    .map(({ msisdn }) => (
      <ServiceTile
        key={msisdn}
        id={msisdn}
        name={actions.getContactName(msisdn)}
        value={formatMsisdn(msisdn)}
      />
    ));
  const rest = [
    ...connectButton(AuthorizationServiceType.MSISDN, subscriptions[0]?.msisdn),
    ...agreements.map(({ id }) => (
      <ServiceTile key={id} id={id} name={t('UnauthorizedInstallmentTile:Name')} value={id} />
    )),
    ...connectButton(AuthorizationServiceType.INSTALLMENTS, agreements[0]?.id),
  ];
  return <AccountFrame part={part} entries={part.end === undefined ? [...numbers, ...rest] : numbers} />;
}
