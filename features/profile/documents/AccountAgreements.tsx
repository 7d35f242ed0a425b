import { memo } from 'react';

import { useChangeContext } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useContacts } from '@/shell/contacts';
import { useAgreementName } from '@/shell/context';
import { useAppNavigation } from '@/shell/navigation';
import { ServiceTile, Tile } from '@/ui-kit';

/** The contracts of one account: of what is paid in instalments, then of its numbers. */
export const AccountAgreements = memo(function AccountAgreements({ account }: { account: ClientAccount }) {
  const { t } = useTranslation('DocumentsView');
  const navigation = useAppNavigation();
  const context = useChangeContext();
  const { getContactName } = useContacts();
  const { getAgreementName } = useAgreementName();

  const open = (choose: () => void) => () => {
    choose();
    navigation.navigate('ContractDetailsView');
  };
  return (
    <Tile.Group marginBottom={16}>
      {account.agreements.map(({ id }) => (
        <ServiceTile
          key={id}
          id={id}
          name={getAgreementName(id, t('Agreement'))}
          value={id}
          onOpen={open(() => context.setAgreementContext(id))}
        />
      ))}
      {account.subscriptions.map(({ msisdn }) => (
        <ServiceTile
          key={msisdn}
          id={msisdn}
          name={getContactName(msisdn)}
          value={formatMsisdn(msisdn)}
          onOpen={open(() => context.setMsisdnContext(msisdn))}
        />
      ))}
    </Tile.Group>
  );
});
