/*
 * Lists the accounts with their contact e-mail by joining the e-mail answer to the accounts that
 * PersonalDataList goes through. Editing sends SelectContract with the account and its present
 * e-mail to the flow.
 */
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';

import { clientEmailsKey, useGetClientEmailList } from './api';
import { PersonalDataList } from './PersonalDataList';
import { PersonalDataTile } from './PersonalDataTile';
import { usePersonalDataActor } from './usePersonalDataActor';

/** The contact e-mail of each account. */
export function ContactInformationView() {
  const { t } = useTranslation('ContactInformationView');
  const [, send] = usePersonalDataActor();
  const emails = useGetClientEmailList();
  const { data, refetch } = emails;
  const entries = data?.accounts ?? [];
  // A change that is under way is looked at once more. The codes, not the list: each answer brings a new one of the same.
  const pending = entries
    .filter(({ status }) => status === 'pending')
    .map(({ billAccountCode }) => billAccountCode)
    .join();
  // With A and B pending the string is "A,B". A refetch that still brings both yields an equal
  // string, so there is no loop; once A is done, "B" sets off one more. A fetch already running is
  // left to finish instead of being cancelled.
  useEffect(() => {
    if (pending) void refetch({ cancelRefetch: false });
  }, [pending, refetch]);

  return (
    <PersonalDataList
      title={t('Title')}
      description={t('Description')}
      query={emails}
      queryKey={clientEmailsKey}
      event="email_data_view"
    >
      {(account) => {
        // An account without an entry gets an empty e-mail and no status, and so the invitation to
        // set one up.
        const { email = '', status } =
          entries.find(({ billAccountCode }) => billAccountCode === account.billAccountCode) ?? {};
        return (
          <PersonalDataTile
            account={account}
            state={status === 'pending' ? 'pending' : status && email ? 'active' : 'empty'}
            title={email}
            labels={{ pending: t('TilePending'), empty: t('TileSetup') }}
            onEdit={() => send({ type: 'SelectContract', account, email })}
          />
        );
      }}
    </PersonalDataList>
  );
}
