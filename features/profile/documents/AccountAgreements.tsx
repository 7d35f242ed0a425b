/*
 * Turns one part of an account into tiles and hands them to AccountFrame. Agreements and
 * subscriptions differ in id, name and shown value, but both kinds of tile set their own context
 * and then go to ContractDetailsView.
 */
import { memo } from 'react';

import { useChangeContext } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useContacts } from '@/shell/contacts';
import { AccountFrame, type AccountPart, useAgreementName } from '@/shell/context';
import { useAppNavigation } from '@/shell/navigation';
import { ServiceTile } from '@/ui-kit';

interface AccountAgreementsProps {
  account: ClientAccount;
  part: AccountPart;
}

/** Some of an account's contracts: of what is paid in instalments, or of its numbers. */
export const AccountAgreements = memo(function AccountAgreements({ account, part }: AccountAgreementsProps) {
  const { t } = useTranslation('DocumentsView');
  const navigation = useAppNavigation();
  const context = useChangeContext();
  const { getContactName } = useContacts();
  const { getAgreementName } = useAgreementName();

  // Called while rendering, it returns the press handler. The choice has to be made before
  // navigating: the route gets no params, so the context alone says which contract was meant.
  const open = (choose: () => void) => () => {
    choose();
    navigation.navigate('ContractDetailsView');
  };
  // The end of a part is exclusive: start 0 and end 2 give items 0 and 1. A kind other than
  // "agreements" is drawn from the subscriptions.
  const entries =
    part.kind === 'agreements'
      ? account.agreements
          .slice(part.start, part.end)
          .map(({ id }) => (
            <ServiceTile
              key={id}
              id={id}
              name={getAgreementName(id, t('Agreement'))}
              value={id}
              onOpen={open(() => context.setAgreementContext(id))}
            />
          ))
      : account.subscriptions
          .slice(part.start, part.end)
          .map(({ msisdn }) => (
            <ServiceTile
              key={msisdn}
              id={msisdn}
              name={getContactName(msisdn)}
              value={formatMsisdn(msisdn)}
              onOpen={open(() => context.setMsisdnContext(msisdn))}
            />
          ));
  return <AccountFrame part={part} entries={entries} />;
});
