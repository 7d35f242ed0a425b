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
  const entries = emails.data?.accounts ?? [];

  return (
    <PersonalDataList
      title={t('Title')}
      description={t('Description')}
      query={emails}
      queryKey={clientEmailsKey}
      event="email_data_view"
    >
      {(account) => {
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
